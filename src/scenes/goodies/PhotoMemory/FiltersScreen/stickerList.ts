import { stickers, type StickerName } from '@/assets/stickers';
import { height_layout, scaleSize, width_layout } from '@/theme';

import { parsedList } from '../../shared/parsedList';

/** A sticker on the photo, and how far it stands from the middle. */
export interface PlacedSticker {
  uid: string;
  image: StickerName;
  xpos: number;
  ypos: number;
}

export const stickerNames = Object.keys(stickers) as StickerName[];

const isPlaced = (entry: Partial<PlacedSticker>): entry is PlacedSticker =>
  !!entry.image &&
  entry.image in stickers &&
  !!entry.uid &&
  Number.isFinite(entry.xpos) &&
  Number.isFinite(entry.ypos);

/** The stored stickers that can be shown. */
export const readStickers = (text: string): PlacedSticker[] =>
  parsedList<PlacedSticker>(text).filter(isPlaced);

export const newSticker = (image: StickerName): PlacedSticker => ({
  uid: Math.random().toString(36).slice(-4),
  image,
  xpos: 0,
  ypos: 0,
});

const across = width_layout(100) * 0.3;
const down = height_layout(100) * 0.36;
const within = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

/** Where a sticker is drawn: it never leaves the photo. */
export const shownAt = (x: number, y: number) => ({
  x: within(x, -across, across),
  y: within(y, scaleSize(10) - down, down - scaleSize(20)),
});
