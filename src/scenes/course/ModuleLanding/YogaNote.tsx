/*
 * Draws a box with two numbered warnings in the course language, under a tag whose words are fixed
 * in English.
 */
import { Platform, StyleSheet, View, type DimensionValue } from 'react-native';

import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import { getString } from '@/texts/moduleLanding';
import { facesOf, scale } from '@/theme';
import { NotificationStyle as sheet } from '@/theme/sheets/NotificationStyle';

/** When not to practise. */
export function YogaNote({ language }: { language?: string }) {
  // Later styles win, so the face of the language replaces the one from the sheet in both lines.
  const line = [sheet.courseHeaderText1, styles.line, { fontFamily: facesOf(asLanguage(language)).w400 }];
  return (
    <View style={[sheet.courseHeaderBox, styles.box]}>
      <View style={[sheet.parentingCardHeadView, styles.tag]}>
        <Text style={sheet.parentingCardHeadText}>Important Note</Text>
      </View>
      <Text style={line}>1. {getString(language, 'yoga_note_1')}</Text>
      <Text style={line}>2. {getString(language, 'yoga_note_2')}</Text>
    </View>
  );
}

/**
 * On iOS the tag keeps the width of the sheet; elsewhere it is as wide as its words, which works
 * because flex-start keeps the box from stretching it.
 */
const styles = StyleSheet.create({
  box: { marginTop: 12, marginHorizontal: scale(20), borderRadius: 16 },
  tag: {
    width: Platform.select<DimensionValue>({ ios: sheet.parentingCardHeadView.width, default: 'auto' }),
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
  },
  line: { lineHeight: 21, marginTop: 4 },
});
