/*
 * Generates the Android project and, where an SDK folder exists, builds the app and runs it on a
 * phone against a local server. Each step runs only if the one before it succeeded, and the exit
 * code is that of the last step run. Without an SDK the generated project is already a success.
 */
import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';

import { hostsAt, option, run } from './tools';

const sdk = process.env.ANDROID_HOME ?? process.env.ANDROID_SDK_ROOT ?? join(homedir(), 'Android/Sdk');
const port = option('port') ?? '8100';

/** The phone reaches the local server through its cable, under the same address as this machine does. */
async function runOnPhone() {
  const adb = join(sdk, 'platform-tools/adb');
  // Fails when no device is attached, and also when there are several, as adb then cannot choose.
  if ((await run(adb, ['reverse', `tcp:${port}`, `tcp:${port}`])) !== 0) {
    console.error('Connect one phone with USB debugging on, or start an emulator.');
    return 1;
  }
  const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts', '--port', port], {
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  console.log('\n  Sign in with any number; its one-time code is printed here.\n');
  const env = { ...hostsAt(`http://localhost:${port}`), ANDROID_HOME: sdk };
  const code = await run('npx', ['expo', 'run:android'], { env });
  // The server is a child of this script and is stopped whether or not the build succeeded.
  server.kill();
  return code;
}

process.exitCode = await run('npx', ['expo', 'prebuild', '-p', 'android', '--no-install']);
if (process.exitCode === 0) {
  if (existsSync(sdk)) process.exitCode = await runOnPhone();
  else
    console.log(
      'The Android project is in android/. To run it on a phone, install an Android SDK and set ANDROID_HOME.',
    );
}
