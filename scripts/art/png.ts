/*
 * Writes a PNG by hand from the palette and pixel entries that `raster` delivers. `png` packs the
 * entries into rows of bits and compresses them, and `chunk` wraps each section with its length
 * and checksum. Only the first frame is used, as a PNG here holds one picture.
 */
import { crc32, deflateSync } from 'node:zlib';

import { raster } from './raster';

/** Draws an SVG at `width` pixels as a PNG with a palette, which weighs a quarter of one without. */
export function png(svg: string, width: number): Buffer {
  const { height, palette, frames } = raster([svg], width);
  // Takes the smallest of these depths that can number the palette: 4 colours fit in 2 bits, 5
  // need 4, and 17 need 8. Beyond 256 an entry would no longer fit, which `raster` prevents by its
  // default limit.
  const depth = palette.length <= 4 ? 2 : palette.length <= 16 ? 4 : 8;
  // Rows start on a whole byte, and the extra one in front names the row's filter. It stays 0,
  // meaning none. Ten pixels at 4 bits take 5 + 1 = 6 bytes.
  const rowBytes = Math.ceil((width * depth) / 8) + 1;
  const rows = Buffer.alloc(rowBytes * height);
  frames[0]?.forEach((entry, i) => {
    const bit = (i % width) * depth;
    const at = Math.floor(i / width) * rowBytes + 1 + (bit >> 3);
    // The leftmost pixel sits in the highest bits. At depth 2, pixel 3 starts at bit 6 and is
    // shifted by 8 - 2 - 6 = 0, into the lowest two. The OR keeps the neighbours already in that
    // byte.
    rows[at] = (rows[at] ?? 0) | (entry << (8 - depth - (bit & 7)));
  });
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  // Colour type 3 means that pixels are palette entries. The last three bytes stay 0: standard
  // compression, standard filtering, no interlacing.
  header.set([depth, 3], 8);
  // The order matters: the palette must precede its transparency, and both must precede the
  // pixels. Colour and alpha are split over two chunks but share the same index.
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flatMap((colour) => colour.slice(0, 3)))),
    chunk('tRNS', Buffer.from(palette.map((colour) => colour[3] ?? 255))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function chunk(type: string, data: Buffer): Buffer {
  // The checksum covers type and data, whereas the length counts the data alone, so the two are
  // joined here first.
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}
