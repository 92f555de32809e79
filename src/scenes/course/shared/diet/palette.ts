/*
 * Gives each card a two-tone gradient from a small palette, drawn at random but leaving out the
 * colours of the card before it.
 */
import { AppColors } from '@/theme';

export interface CardColours {
  textColor: string;
  /** Of the gradient, from top to bottom. */
  color: readonly [string, string];
}

/**
 * The base needs six hex digits, as an alpha pair is put behind it: '#FDD849' gives '#FDD84961',
 * about 38% opaque, and '#FDD84914', about 8%.
 */
const row = (textColor: string, base: string): CardColours => ({
  textColor,
  color: [`${base}61`, `${base}14`],
});

export const DietCardPalette: CardColours[] = [
  row(AppColors.accent14, '#FDD849'),
  row(AppColors.accent15, '#CDBCDC'),
  row('#B7836D', '#F6C3AE'),
  row('#50A8A8', '#97EEEE'),
  row('#2F865F', '#7ACAA6'),
];

export type Coloured<T> = T & { gradientColor: CardColours };

/** Colours a list of cards at random, neighbours always apart. */
export function assignGradientColors<T extends object>(items: T[], palette: CardColours[]): Coloured<T>[] {
  let previous: CardColours | undefined;
  return items.map((item) => {
    // Entries are compared by identity. With five of them the first card picks from five and later
    // ones from four; a palette of one would leave nothing for a second card.
    const others = palette.filter((colours) => colours !== previous);
    previous = others[Math.floor(Math.random() * others.length)]!;
    return { ...item, gradientColor: previous };
  });
}
