// Runs before every command, on nothing but Node: installs the packages that the lock file names, and a browser for the tests.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

import chromium from './chromium.cjs';

/**
 * A command that cannot be started, or is ended by a signal, has the status null and so counts as
 * failed.
 */
const run = (command, args) => {
  const { status } = spawnSync(command, args, {
    stdio: 'inherit',
    env: { ...process.env, PLAYWRIGHT_SKIP_BROWSER_DOWNLOAD: '1' },
  });
  return status === 0;
};

function installed() {
  const packages = (file) => JSON.parse(readFileSync(file, 'utf8')).packages;
  try {
    const here = packages('node_modules/.package-lock.json');
    // The entry with the empty path is the project itself. Optional and peer packages may rightly
    // be absent, so they do not force an install.
    return Object.entries(packages('package-lock.json')).every(
      ([path, wanted]) =>
        path === '' || wanted.optional || wanted.peer || here[path]?.version === wanted.version,
    );
  } catch {
    // Without a readable record in node_modules, everything is installed anew.
    return false;
  }
}

function installChromium() {
  // Installing with apt needs root; Windows has no getuid, hence the optional call.
  if (existsSync('/usr/bin/apt-get') && process.getuid?.() === 0) {
    return run('apt-get', ['update', '-qq']) && run('apt-get', ['install', '-y', '-qq', 'chromium']);
  }
  return run('npx', ['playwright', 'install', 'chromium']);
}

if (!installed() && !run('npm', ['ci', '--no-audit', '--no-fund'])) process.exit(1);
// Comes after the packages, since Playwright, which may fetch the browser, is one of them.
if (process.argv.includes('--browser') && !chromium.findChromium() && !installChromium()) {
  console.error('The tests need a full Chromium: install one, or name it in CHROMIUM_PATH.');
  process.exit(1);
}
