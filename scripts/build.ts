import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

import { option, run } from './tools';
import { bundleWorker } from './worker';

const budget = 400;

/** The app's own files that its page names: what has to arrive before the first screen. */
function firstFiles(folder: string): string[] {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  return [...page.matchAll(/(?:src|href)="(\/[^"]+)"/g)]
    .map(([, file]) => file!)
    .filter((file) => existsSync(join(folder, file)));
}

/**
 * What several later screens share is put into one script that the page would load at once. It grows with the app, so
 * it is only fetched ahead: `sharedCode` runs it when the first of those screens opens.
 */
function deferShared(folder: string) {
  const page = join(folder, 'index.html');
  const shared = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;
  const later = '<meta name="shared-code" content="$1"><link rel="prefetch" as="script" href="$1">';
  const html = readFileSync(page, 'utf8');
  const [tag = ''] = shared.exec(html) ?? [];
  writeFileSync(page, html.replace(tag, '').replace('</head>', `${tag.replace(shared, later)}</head>`));
}

async function web(folder: string) {
  rmSync(folder, { recursive: true, force: true });
  const code = await run('npx', ['expo', 'export', '-p', 'web', '--output-dir', folder]);
  if (code !== 0) return code;
  deferShared(folder);
  const files = firstFiles(folder);
  await bundleWorker(join(folder, 'service-worker.js'), ['/', '/desk.html', ...files]);
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const first = files.filter((file) => page.includes(`<script src="${file}"`));
  const bytes = first.reduce((sum, file) => sum + gzipSync(readFileSync(join(folder, file))).length, 0);
  const size = Math.ceil(bytes / 1024);
  console.log(`\nBefore the first screen: ${size} KB of compressed script (budget ${budget} KB)`);
  if (size <= budget) return 0;
  console.error(
    'That is more than a slow connection allows: load screens and libraries when they are first used.',
  );
  return 1;
}

const android = (folder: string) => run('npx', ['expo', 'export', '-p', 'android', '--output-dir', folder]);

const platform = process.argv[2];
const folder = option('out') ?? `dist/${platform}`;
process.exitCode = platform === 'android' ? await android(folder) : await web(folder);
