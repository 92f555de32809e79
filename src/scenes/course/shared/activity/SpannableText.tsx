import type { StyleProp, TextStyle } from 'react-native';

import { Text } from '@/components/Text';

interface Props {
  decription?: string;
  styleMainText?: StyleProp<TextStyle>;
  /** Of the first word of every line. */
  styleSpannableText?: StyleProp<TextStyle>;
}

/** First word and rest of each line; a line that begins with a blank has no first word. */
export const spansOf = (text = '') =>
  text
    .replace(/^[ \r\n]+|[ \r\n]+$/g, '')
    .split(/[\r\n]+/)
    .filter(Boolean)
    .map((line) => {
      const blank = line.indexOf(' ');
      return blank < 0 ? [line, ''] : [line.slice(0, blank), line.slice(blank)];
    });

/** A text whose lines stand apart, each with its first word set off. */
export function SpannableText({ decription, styleMainText, styleSpannableText }: Props) {
  return (
    <Text style={styleMainText} textBreakStrategy="simple">
      {spansOf(decription).map(([first, rest], line) => (
        <Text key={line}>
          <Text style={styleSpannableText}>{`\n${first}`}</Text>
          {`${rest}\n`}
        </Text>
      ))}
    </Text>
  );
}
