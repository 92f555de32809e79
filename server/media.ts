/*
 * Answers a media path with bytes and their type, or null when nothing fits. `media` splits the
 * path into a folder and a decoded file name; the folder decides whether a picture, sound, page or
 * PDF is made, the one film is read, or an upload is looked up in the world. Films and streams
 * ignore the name: the stream is a playlist that repeats byte ranges of the same film.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { drawing, pictureOf, textCard } from './pictures';
import { tone } from './sounds';
import type { Upload, World } from './world';

/**
 * Works in a single pass, so the `&` of a new reference isn't escaped again: `"` becomes `&#34;`.
 */
const escape = (text: string) => text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`);

const pageOf = (title: string) => `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${escape(title)}</title>
<style>body{font:18px/1.5 system-ui;margin:0;min-height:100vh;display:grid;place-content:center;text-align:center;
background:#fceef2;color:#433c4a}h1{color:#e44672;font-size:26px}</style>
<h1>${escape(title)}</h1><p>You have left the app. Close this page to go back.</p></html>`;

function pdfOf(title: string): Buffer {
  // Dropping all but word characters and spaces keeps brackets out of the PDF string and makes
  // every character one byte, which `/Length` and the offsets count on.
  const text = `BT /F 24 Tf 72 740 Td (${title.replace(/[^\w ]/g, '')}) Tj ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let body = '%PDF-1.4\n';
  let places = '0000000000 65535 f \n';
  objects.forEach((object, i) => {
    // The offset is taken before the object is added, as the table must point at its first byte.
    places += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${i + 1} 0 obj\n${object}\nendobj\n`;
  });
  // Object 0, the free entry, counts too: five objects make size 6.
  const size = objects.length + 1;
  const end = `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
  return Buffer.from(`${body}xref\n0 ${size}\n${places}${end}`);
}

let film: Buffer | undefined;
const breathing = () => (film ??= readFileSync(join(__dirname, 'media/breathing.mp4')));

/** The film's parts: seconds, bytes and where they begin. */
const parts = [
  [6.6, 19973, 753],
  [6.6, 19877, 20726],
  [2.75, 6060, 40603],
];
const round = parts
  .map(([seconds, bytes, at]) => `#EXTINF:${seconds},\n#EXT-X-BYTERANGE:${bytes}@${at}\n../videos/film.mp4`)
  .join('\n');
/**
 * A round lasts 6.6 + 6.6 + 2.75 = 15.95 seconds, and 225 rounds 3588.75, just under an hour. The
 * discontinuity marks tell players that the timestamps start over with each round.
 */
const hourOfFilm = `#EXTM3U
#EXT-X-VERSION:7
#EXT-X-TARGETDURATION:7
#EXT-X-PLAYLIST-TYPE:VOD
#EXT-X-MAP:URI="../videos/film.mp4",BYTERANGE="753@0"
${Array(225).fill(round).join('\n#EXT-X-DISCONTINUITY\n')}
#EXT-X-ENDLIST
`;

/** What stands behind the addresses of `addresses.ts`. */
export async function media(world: World, path: string): Promise<Upload | null> {
  const at = path.indexOf('/');
  const folder = path.slice(0, at);
  const file = decodeURIComponent(path.slice(at + 1));
  const name = file.replace(/\.\w+$/, '');
  const png = (bytes: Uint8Array | null) => bytes && { type: 'image/png', bytes };
  switch (folder) {
    case 'scenes':
      return png(pictureOf(name, 'wide'));
    case 'portraits':
      return png(pictureOf(name, 'square'));
    case 'posters':
      return png(pictureOf(name, 'upright'));
    case 'drawings': {
      const svg = drawing(name, 'square');
      return svg ? { type: 'image/svg+xml', bytes: Buffer.from(svg) } : null;
    }
    case 'cards':
      // Only `.png` is cut, so a card's text keeps dots of its own.
      return png(await textCard(file.replace(/\.png$/, '')));
    case 'videos':
      return { type: 'video/mp4', bytes: breathing() };
    case 'streams':
      return { type: 'application/vnd.apple.mpegurl', bytes: Buffer.from(hourOfFilm) };
    case 'sounds':
      return { type: 'audio/wav', bytes: tone(name) };
    case 'pages':
      return { type: 'text/html; charset=utf-8', bytes: Buffer.from(pageOf(file)) };
    case 'documents':
      return { type: 'application/pdf', bytes: pdfOf(name) };
    case 'uploads':
      return world.uploads.get(file) ?? null;
    default:
      return null;
  }
}
