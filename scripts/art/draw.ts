/**
 * Draws every picture and animation of the app, and the two tables that screens read them from.
 *   npx tsx scripts/art/draw.ts
 * A new picture is a new line in scripts/art/pictures; nothing else has to be written by hand.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { format, resolveConfig } from 'prettier';

import { animations } from './animations';
import { appImages, size } from './app';
import { gif } from './gif';
import { lottie } from './lottie';
import { account } from './pictures/account';
import { activities } from './pictures/activities';
import { classes } from './pictures/classes';
import { common } from './pictures/common';
import { cycle } from './pictures/cycle';
import { earlierOnboarding } from './pictures/earlierOnboarding';
import { games } from './pictures/games';
import { goodies } from './pictures/goodies';
import { home, moving } from './pictures/home';
import { kindora } from './pictures/kindora';
import { landing } from './pictures/landing';
import { onboarding } from './pictures/onboarding';
import { programmes } from './pictures/programmes';
import { stickers } from './pictures/stickers';
import { png } from './png';
import { svg } from './shapes';

const assets = join(import.meta.dirname, '../../src/assets');
/**
 * Each key is also the name of the folder its pictures are written to, and so part of the path in
 * the generated table.
 */
const areas = {
  common,
  onboarding,
  earlierOnboarding,
  home,
  activities,
  classes,
  account,
  programmes,
  goodies,
  games,
  cycle,
  kindora,
  landing,
};

/**
 * Takes a path relative to the assets folder, makes any folder that is not there yet and
 * overwrites the file. Nothing is ever deleted: a picture taken out of its table leaves its old
 * file behind.
 */
function write(file: string, data: string | Buffer) {
  mkdirSync(dirname(join(assets, file)), { recursive: true });
  writeFileSync(join(assets, file), data);
}

/**
 * Uses the formatting rules that apply at the target path, so that the generated source looks like
 * the rest. The parser is named because the text is handed over without its file name.
 */
async function writeTable(file: string, source: string) {
  const path = join(assets, file);
  write(file, await format(source, { ...(await resolveConfig(path)), parser: 'typescript' }));
}

async function main() {
  // Gathers the entries of pictures.ts from the areas and from the moving pictures. The area is in
  // the path but not in the key, so a name must be unique across all of them, or the generated
  // object would hold it twice.
  const lines: string[] = [];
  for (const [area, pictures] of Object.entries(areas)) {
    for (const [name, { width, height, art, density }] of Object.entries(pictures)) {
      // Density is pixels per unit of the drawing: a width of 100 at a density of 3 gives a file
      // 300 pixels wide.
      write(`images/${area}/${name}.png`, png(svg(width, height, art), width * density));
      lines.push(`${name}: require('./images/${area}/${name}.png'),`);
    }
  }
  // Stickers add nothing to the gathered lines, because they get a table of their own.
  for (const [name, { width, height, art, density }] of Object.entries(stickers))
    write(`images/stickers/${name}.png`, png(svg(width, height, art), width * density));
  for (const [name, { width, height, frames }] of Object.entries(moving)) {
    const drawings = frames.map((art) => svg(width, height, art));
    write(`images/home/${name}.gif`, gif(drawings, width * 2, 10));
    lines.push(`${name}: require('./images/home/${name}.gif'),`);
  }
  // These go to a folder of their own and into no table, so screens cannot ask for them by name.
  for (const [name, pixels, art] of appImages) write(`app/${name}.png`, png(svg(size, size, art), pixels));
  for (const [name, animation] of Object.entries(animations))
    write(`animations/${name}.json`, JSON.stringify(lottie(animation)));
  await writeTable(
    'animations.ts',
    `// Written by scripts/art/draw.ts: add an animation to its table and run it.
    import type { AnimationObject } from 'lottie-react-native';

    const load = async (module: Promise<{ default: AnimationObject }>) => (await module).default;

    /** The app's animations by name. Each is loaded when it is first asked for, so that none weighs on the start. */
    export const animations = {
      ${Object.keys(animations)
        .map((name) => `${name}: () => load(import('./animations/${name}.json')),`)
        .join('\n')}
    };

    export type AnimationName = keyof typeof animations;
    `,
  );
  // The keys keep the order of the sticker table, so moving a line there changes the order in
  // which they are offered.
  await writeTable(
    'stickers.ts',
    `// Written by scripts/art/draw.ts: add a sticker to its table and run it.

    /** What she puts on her photos, by name, in the order in which they are offered. */
    export const stickers = {
      ${Object.keys(stickers)
        .map((name) => `${name}: require('./images/stickers/${name}.png') as number,`)
        .join('\n')}
    };

    export type StickerName = keyof typeof stickers;
    `,
  );
  // Has to come after both loops that gather lines, or its pictures would be missing.
  await writeTable(
    'pictures.ts',
    `// Written by scripts/art/draw.ts: add a picture to its tables and run it.
    import type { ImageSourcePropType } from 'react-native';

    const sources = {\n${lines.join('\n')}\n};

    export type PictureName = keyof typeof sources;

    /** The app's pictures by name. They are drawn larger than they are shown: give each its size. */
    export const pictures: Readonly<Record<PictureName, ImageSourcePropType>> = sources;
    `,
  );
}

// A failure on the way is left unhandled, which makes Node end with an error; files written before
// it stay as they are.
void main();
