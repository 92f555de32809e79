/*
 * Runs the local server and the web app side by side for development. The service worker is
 * bundled first, with no files to keep; then both children start, the app with its hosts set to
 * that server. When either ends, both are stopped.
 */
import { spawn } from 'node:child_process';

import { hostsAt, option, quiet } from './tools';
import { bundleWorker } from './worker';

const port = Number(option('port') ?? 8081);
/**
 * The default 8081 gives 8100.
 */
const serverPort = port + 19;
const server = `http://localhost:${serverPort}`;

await bundleWorker('public/service-worker.js', []);
const children = [
  spawn('npx', ['tsx', 'server/main.ts', '--port', String(serverPort)], { stdio: 'inherit' }),
  spawn('npx', ['expo', 'start', '--web', '--localhost', '--port', String(port)], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: {
      ...process.env,
      ...quiet,
      BROWSER: 'none',
      ...hostsAt(server),
    },
  }),
];
console.log(
  `\n  Tavomi: http://localhost:${port}\n  Sign in with any number; its one-time code is printed here.\n`,
);

const stop = () => children.forEach((child) => child.kill());
children.forEach((child) => child.on('exit', stop));
process.on('SIGINT', stop).on('SIGTERM', stop);
