/*
 * Splits the text at each asterisk and sets the odd pieces in boldStyle: 'a *b* c' becomes 'a ',
 * 'b', ' c'.
 */
import { Text, type TextProps } from '@/components/Text';

/** A text whose words between asterisks stand out. */
export function BoldWords({
  text,
  style,
  boldStyle,
}: {
  text: string;
  style: TextProps['style'];
  boldStyle: TextProps['style'];
}) {
  // A leading asterisk yields an empty first piece, so the odd-even count still holds.
  return (
    <Text style={style}>
      {text.split('*').map((piece, index) =>
        index % 2 ? (
          <Text key={index} style={boldStyle}>
            {piece}
          </Text>
        ) : (
          piece
        ),
      )}
    </Text>
  );
}
