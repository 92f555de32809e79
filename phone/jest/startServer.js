const { spawn } = require('node:child_process');

/** Starts the local server on a free port, and names it to the app as a build's environment would. */
module.exports = async () => {
  const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts', '--port', '0'], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  globalThis.localServer = server;
  const url = await new Promise((resolve, reject) => {
    server.stdout.on('data', (output) => resolve(/http\S+/.exec(output)?.[0]));
    server.on('exit', () => reject(new Error('The local server did not start')));
  });
  for (const host of ['API', 'SITE', 'CHAT']) process.env[`EXPO_PUBLIC_${host}_HOST`] = url;
};
