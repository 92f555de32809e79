/*
 * Turns a line of text into centred SVG outlines. HarfBuzz picks and places the glyphs of one
 * font, chosen by script, and their outlines are joined into a single group. Opened fonts stay in
 * `faces`, so each is read from disk once.
 */
import loading, { type Font, type Shaper } from 'harfbuzzjs';
import { readFileSync } from 'node:fs';

const FILES = {
  latin: 'open-sans/400Regular/OpenSans_400Regular.ttf',
  devanagari: 'noto-sans-devanagari/400Regular/NotoSansDevanagari_400Regular.ttf',
  gujarati: 'noto-sans-gujarati/400Regular/NotoSansGujarati_400Regular.ttf',
};
type Script = keyof typeof FILES;

/**
 * One Devanagari letter gives the whole line that font, even beside Gujarati or Latin letters.
 */
const scriptOf = (line: string): Script =>
  /[\u0900-\u097F]/.test(line) ? 'devanagari' : /[\u0A80-\u0AFF]/.test(line) ? 'gujarati' : 'latin';

const faces = new Map<Script, { font: Font; unit: number }>();

function faceOf(shaper: Shaper, script: Script) {
  let face = faces.get(script);
  if (!face) {
    const file = readFileSync(require.resolve(`@expo-google-fonts/${FILES[script]}`));
    const opened = shaper.createFace(shaper.createBlob(new Uint8Array(file).buffer), 0);
    face = { font: shaper.createFont(opened), unit: opened.upem };
    faces.set(script, face);
  }
  return face;
}

export type Row = { line: string; size: number; color: string };

/** Writes a line around `x` as outlines: the drawing library itself can't join the letters of Indian scripts. */
export async function lettering({ line, size, color }: Row, x: number, y: number): Promise<string> {
  if (!line) return '';
  const shaper = await loading;
  const { font, unit } = faceOf(shaper, scriptOf(line));
  const buffer = shaper.createBuffer();
  buffer.addText(line);
  buffer.guessSegmentProperties();
  shaper.shape(font, buffer);
  let pen = 0;
  const paths = buffer.json().map(({ g, ax, dx, dy }) => {
    const path = `<path transform="translate(${pen + dx} ${dy})" d="${font.glyphToPath(g)}"/>`;
    pen += ax;
    return path;
  });
  buffer.destroy();
  // Font outlines grow upwards and SVG downwards, hence the minus in the y scale below.
  const scale = size / unit;
  // By now `pen` is the full width in font units: 5000 at scale 0.044 make 220, so `x` 300 gives
  // 190.
  const left = x - (pen * scale) / 2;
  return `<g fill="${color}" transform="translate(${left} ${y}) scale(${scale} ${-scale})">${paths.join('')}</g>`;
}
