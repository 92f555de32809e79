/*
 * Starts the server with the port and static folder from the command line, port 8100 by default. A
 * failed start prints its message and leaves exit code 1.
 */
import { parseArgs } from 'node:util';

import { startServer } from './server';

const { values } = parseArgs({
  options: { port: { type: 'string', default: '8100' }, static: { type: 'string' } },
});

startServer({ port: Number(values.port), staticRoot: values.static }).then(
  ({ url }) => console.log(`Tavomi server: ${url}`),
  (error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  },
);
