/*
 * Lays out the day's letter as a card: a greeting, the text cut into paragraphs at its line
 * breaks, a looping baby and, when there is a recording, a sound row. The language steers the
 * typefaces and the greeting, and the greeting also serves as the title of the sound. The card
 * loads no letter itself; it draws the one it is given.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AnimationName } from '@/assets/animations';
import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import type { ActivityDetailItem } from '@/domain/records/content';
import { getString } from '@/texts/letter';
import { AppColors, facesOf, scale } from '@/theme';
import { DearMomStyle as sheet } from '@/theme/sheets/DearMomStyle';

import { LetterSound } from './LetterSound';

/** How the baby shows itself on each day of the week, Sunday first. */
const babies: AnimationName[] = [
  'letter_baby_1',
  'letter_baby_2',
  'letter_baby_3',
  'letter_baby_4',
  'letter_baby_2',
  'letter_baby_1',
  'letter_baby_3',
];

interface Props {
  /**
   * A missing description counts as empty text and still gives one blank paragraph, since
   * splitting '' yields ['']. An empty file_url leaves the sound row out.
   */
  letter: ActivityDetailItem;
  language?: string;
}

/** What the baby writes to her today, to read and to hear. */
export function Letter({ letter, language }: Props) {
  // Held in state so that the baby stays the same across renders, even past midnight. getDay gives
  // 0 to 6 by the device's clock and the list has seven entries, so the lookup finds one:
  // Wednesday is 3 and picks letter_baby_4.
  const [baby] = useState(() => babies[new Date().getDay()]!);
  const { w400, w700 } = facesOf(asLanguage(language));
  const greeting = getString(language, 'dear_mom');
  return (
    <View style={styles.card}>
      <Text style={[styles.greeting, { fontFamily: w700 }]} role="heading">
        {greeting}
      </Text>
      {(letter.description ?? '').split('\n').map((paragraph, place) => (
        <Text key={place} style={[styles.text, { fontFamily: w400 }]}>
          {paragraph}
        </Text>
      ))}
      <View style={[sheet.middleAnimatedImgViewTwo, styles.baby]}>
        <NamedAnimation name={baby} autoPlay loop style={styles.fill} />
      </View>
      {!!letter.file_url && <LetterSound address={letter.file_url} title={greeting} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    marginHorizontal: scale(20),
    paddingVertical: 24,
    paddingHorizontal: 14,
    borderRadius: 24,
    backgroundColor: AppColors.white_pure,
    boxShadow: '0 4px 18px rgba(228, 70, 114, 0.10)',
  },
  greeting: {
    marginBottom: 12,
    fontSize: scale(22),
    lineHeight: scale(34),
    textAlign: 'center',
    color: AppColors.THEME_PINK,
  },
  text: {
    marginBottom: 12,
    fontSize: scale(16),
    lineHeight: scale(27),
    textAlign: 'center',
    color: AppColors.black_new,
  },
  baby: { maxWidth: '100%' },
  fill: { flex: 1 },
});
