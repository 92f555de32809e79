import { readFile } from 'node:fs/promises';
import { extname, join, normalize, resolve, sep } from 'node:path';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.db': 'application/octet-stream',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.m3u8': 'application/vnd.apple.mpegurl',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.webmanifest': 'application/manifest+json',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

export const typeOf = (path: string) => TYPES[extname(path).toLowerCase()] ?? 'application/octet-stream';

export type StaticFile = { type: string; bytes: Buffer; lasting: boolean };

/** A file of the built app; an address without an extension is one of the app's own pages. */
export async function staticFile(root: string, pathname: string): Promise<StaticFile | null> {
  const folder = resolve(root);
  const path = normalize(join(folder, decodeURIComponent(pathname)));
  if (path !== folder && !path.startsWith(folder + sep)) return null;
  const page = !extname(path);
  const file = page ? join(folder, 'index.html') : path;
  try {
    // Expo puts a hash of the content into the names below these folders.
    const lasting = /^\/(_expo|assets)\//.test(pathname);
    return { type: typeOf(file), bytes: await readFile(file), lasting };
  } catch {
    return null;
  }
}
