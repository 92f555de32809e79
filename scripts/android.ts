import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';

import { run } from './tools';

process.exitCode = await run('npx', ['expo', 'prebuild', '-p', 'android', '--no-install']);
if (process.exitCode === 0) {
  const sdk = process.env.ANDROID_HOME ?? process.env.ANDROID_SDK_ROOT ?? join(homedir(), 'Android/Sdk');
  if (existsSync(sdk)) process.exitCode = await run('npx', ['expo', 'run:android']);
  else
    console.log(
      'The Android project is in android/. To run it on a phone, install an Android SDK and set ANDROID_HOME.',
    );
}
