import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { facesOf } from '@/theme';
import { HomeScreenStyle as styles } from '@/theme/sheets/HomeScreenStyle';

const split = (text: string, word: string) =>
  text.split(word).flatMap((piece, index) => (index ? [word, piece] : [piece]));

/** A text in pieces: each of the words, wherever it stands, is one of its own. */
const piecesOf = (text: string, words: string[]) =>
  words.reduce(
    (pieces, word) => pieces.flatMap((piece) => (words.includes(piece) ? [piece] : split(piece, word))),
    [text],
  );

interface Props {
  text: string;
  /** Stand out from the rest. */
  boldWords: string[];
  language: Language;
}

/** The heading of a section of the page. */
export function BoldHeading({ text, boldWords, language }: Props) {
  const { w400, w700 } = facesOf(language);
  return (
    <Text
      role="heading"
      style={[styles.offeringTextHeadingNormal, { fontFamily: w400, textAlign: 'center' }]}
    >
      {piecesOf(text, boldWords).map((piece, index) =>
        boldWords.includes(piece) ? (
          <Text key={index} style={[styles.offeringTextHeadingBold, { fontFamily: w700 }]}>
            {piece}
          </Text>
        ) : (
          piece
        ),
      )}
    </Text>
  );
}
