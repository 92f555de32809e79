import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

import { cutIntoLayers } from './layers';
import { option, run } from './tools';
import { bundleWorker } from './worker';

/** The app's own files that its page names: what has to arrive before the first screen. */
function firstFiles(folder: string): string[] {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  return [...page.matchAll(/(?:src|href)="(\/[^"]+)"/g)]
    .map(([, file]) => file!)
    .filter((file) => existsSync(join(folder, file)));
}

/** Says how much script has to travel, and whether that is within its budget. */
function isWithin(budget: number, until: string, folder: string, files: string[]) {
  const bytes = [...new Set(files)].reduce(
    (sum, file) => sum + gzipSync(readFileSync(join(folder, file))).length,
    0,
  );
  const size = Math.ceil(bytes / 1024);
  console.log(`${until}: ${size} KB of compressed script (budget ${budget} KB)`);
  return size <= budget;
}

/** The settings of the browser's builds. The journeys have their server where the page comes from. */
const browserBuilds: Record<string, Record<string, string>> = {
  web: {},
  e2e: {
    EXPO_PUBLIC_API_HOST: '/.',
    EXPO_PUBLIC_SITE_HOST: '/.',
    EXPO_PUBLIC_CHAT_HOST: '/',
    EXPO_PUBLIC_GALLERY: '1',
  },
};

async function web(folder: string, env: Record<string, string>) {
  rmSync(folder, { recursive: true, force: true });
  const MODULE_LIST = join(mkdtempSync(join(tmpdir(), 'tavomi-build-')), 'modules.json');
  const code = await run('npx', ['expo', 'export', '-p', 'web', '--output-dir', folder], {
    env: { ...env, MODULE_LIST },
  });
  if (code !== 0) return code;
  const toHerDay = cutIntoLayers(folder, JSON.parse(readFileSync(MODULE_LIST, 'utf8')));
  const files = firstFiles(folder);
  await bundleWorker(join(folder, 'service-worker.js'), ['/', '/desk.html', ...files]);

  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const first = files.filter((file) => page.includes(`<script src="${file}"`));
  const fits = [
    isWithin(400, 'Before the first screen', folder, first),
    isWithin(650, 'Until the cards of her day stand', folder, [...first, ...toHerDay]),
  ];
  if (fits.every(Boolean)) return 0;
  console.error(
    'That is more than a slow connection allows: load screens and libraries when they are first used.',
  );
  return 1;
}

/** The compiled bundle of a phone. */
const phone = (platform: string, folder: string) =>
  run('npx', ['expo', 'export', '-p', platform, '--output-dir', folder]);

const platform = process.argv[2]!;
const folder = option('out') ?? `dist/${platform}`;
const settings = browserBuilds[platform];
process.exitCode = settings ? await web(folder, settings) : await phone(platform, folder);
