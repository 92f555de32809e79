export interface Piece {
  text: string;
  isBold: boolean;
}

/** Cuts a text at the phrases that stand out in it. Where several begin at one place, the one named first wins. */
export function boldPieces(text: string, phrases: string[]): Piece[] {
  const known = phrases.filter(Boolean);
  if (known.length === 0) return text ? [{ text, isBold: false }] : [];
  const literal = known.map((phrase) => phrase.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  // Split by a captured pattern, every second piece is a phrase.
  return text
    .split(new RegExp(`(${literal.join('|')})`))
    .map((piece, place) => ({ text: piece, isBold: place % 2 === 1 }))
    .filter((piece) => piece.text);
}
