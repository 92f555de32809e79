import { picture } from './pictures';
import type { Upload, World } from './world';

/** Stands for the server's own address in the content; each answer puts in the host that it was asked under. */
export const MEDIA_HOST = 'tavomi-media:/';

export const scene = (...icons: string[]) => `${MEDIA_HOST}/scenes/${icons.join(',')}.png`;
export const portrait = (icon: string) => `${MEDIA_HOST}/portraits/${icon}.png`;
/** A small page that stands for something outside the app: a live class, a workshop, a shop. */
export const page = (title: string) => `${MEDIA_HOST}/pages/${encodeURIComponent(title)}`;

const escape = (text: string) => text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`);

const pageOf = (title: string) => `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${escape(title)}</title>
<style>body{font:18px/1.5 system-ui;margin:0;min-height:100vh;display:grid;place-content:center;text-align:center;
background:#fceef2;color:#433c4a}h1{color:#e44672;font-size:26px}</style>
<h1>${escape(title)}</h1><p>You have left the app. Close this page to go back.</p></html>`;

export function media(world: World, path: string): Upload | null {
  const at = path.indexOf('/');
  const folder = path.slice(0, at);
  const name = decodeURIComponent(path.slice(at + 1));
  const png = (bytes: Uint8Array | null) => bytes && { type: 'image/png', bytes };
  switch (folder) {
    case 'scenes':
      return png(picture(name.replace(/\.png$/, ''), false));
    case 'portraits':
      return png(picture(name.replace(/\.png$/, ''), true));
    case 'pages':
      return { type: 'text/html; charset=utf-8', bytes: Buffer.from(pageOf(name)) };
    case 'uploads':
      return world.uploads.get(name) ?? null;
    default:
      return null;
  }
}
