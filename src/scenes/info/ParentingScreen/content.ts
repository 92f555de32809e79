/*
 * Holds the keys, picture names and colours that the parenting screen lays out; the words
 * themselves come from getString. A phrase key has a partner that ends in `_bold`, and the types
 * derive such pairs from the keys getString accepts. The partner is used in two ways: the points
 * of a feature split it into phrases to stand out, while offers, reasons and benefits show it
 * whole as their line of text.
 */
import type { PictureName } from '@/assets/pictures';
import { getString } from '@/texts/parenting';

export type TextKey = Parameters<typeof getString>[1];
/**
 * Strips `_bold` from the keys that end in it and keeps what is also a key by itself. With `x` and
 * `x_bold` both present, `x` qualifies; if either is missing, naming `x` in the lists below fails
 * to compile.
 */
type Spoken = Extract<TextKey, `${string}_bold`> extends `${infer Key}_bold` ? Key & TextKey : never;

/** The phrases of a text that stand out. */
export const phrasesOf = (language: string | undefined, key: Spoken) =>
  getString(language, `${key}_bold`).split('|');

interface Feature {
  name: TextKey;
  points: [Spoken, Spoken];
  image: PictureName;
}

/**
 * Shown in this order. The screen uses `name` as the React key, so a name must not occur twice.
 */
export const features: Feature[] = [
  {
    name: 'parenting_content_6',
    points: ['parenting_content_7', 'parenting_content_8'],
    image: 'Activity_one',
  },
  {
    name: 'parenting_content_9',
    points: ['parenting_content_10', 'parenting_content_11'],
    image: 'Activity_two',
  },
  {
    name: 'parenting_content_12',
    points: ['parenting_content_13', 'parenting_content_14'],
    image: 'Activity_three',
  },
  {
    name: 'parenting_content_15',
    points: ['parenting_content_16', 'parenting_content_17'],
    image: 'Activity_four',
  },
  {
    name: 'parenting_content_18',
    points: ['parenting_content_19', 'parenting_content_20'],
    image: 'Activity_five',
  },
  {
    name: 'parenting_content_21',
    points: ['parenting_content_22', 'parenting_content_23'],
    image: 'Activity_six',
  },
  {
    name: 'parenting_content_24',
    points: ['parenting_content_25', 'parenting_content_26'],
    image: 'Activity_seven',
  },
];

interface Entry {
  /** Its line is the text of the same name with `_bold`. */
  name: Spoken;
  image: PictureName;
  color: string;
}

/**
 * The `_bold` texts of these entries are not split, so a `|` in one would appear on the screen.
 */
export const offers: Entry[] = [
  { name: 'parenting_content_28', image: 'Exclusive_one', color: '#C36E99' },
  { name: 'parenting_content_29', image: 'Exclusive_two', color: '#FFA843' },
];

export const reasons: (Entry & { ground: string })[] = [
  { name: 'parenting_content_31', image: 'SavesTime', color: '#7FAB6A', ground: '#F2F7F0' },
  { name: 'parenting_content_32', image: 'ScienceBacked', color: '#FFA843', ground: '#FFF6EC' },
  { name: 'parenting_content_33', image: 'Flexible', color: '#C36E99', ground: '#F9F1F5' },
];

export const benefits: Spoken[] = ['parenting_content_35', 'parenting_content_36', 'parenting_content_37'];
