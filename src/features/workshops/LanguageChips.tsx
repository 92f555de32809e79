/*
 * Offers the given languages as a wrapping radio group, each written in its own script and set in
 * a typeface for that language. The choice lives in the parent: a press only reports the language,
 * and the look follows `chosen`.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { AppColors, facesOf } from '@/theme';
import { EventDetailsStyle as sheet } from '@/theme/sheets/EventDetailsStyle';

/**
 * The `Record` type makes the compiler ask for a name here as soon as `Language` gains a member.
 */
const names: Record<Language, string> = {
  english: 'English',
  hindi: 'हिंदी',
  gujarati: 'ગુજરાતી',
  marathi: 'मराठी',
};

interface Props {
  languages: Language[];
  /**
   * Any string may come in; null or one that is not in `languages` leaves every chip unchecked.
   */
  chosen: string | null;
  onChoose(language: Language): void;
}

/** The languages in which workshops are held. */
export const LanguageChips = ({ languages, chosen, onChoose }: Props) => (
  <View role="radiogroup" aria-label="Workshop Language" style={styles.row}>
    {languages.map((language) => {
      const isChosen = language === chosen;
      return (
        <Pressable
          key={language}
          role="radio"
          aria-checked={isChosen}
          style={[styles.chip, isChosen && styles.chosen]}
          onPress={() => onChoose(language)}
        >
          <Text
            style={[
              isChosen ? sheet.languageSelectedText : sheet.languageUnselectedText,
              { fontFamily: facesOf(language)[isChosen ? 'w700' : 'w400'] },
            ]}
          >
            {names[language]}
          </Text>
        </Pressable>
      );
    })}
  </View>
);

/**
 * Three chips fit in a row, as four times 29% is over the full width. They grow to fill it, but
 * `maxWidth` keeps one left alone in the last row from stretching across. An unchosen chip has a
 * white border of the same 1.5, so choosing it doesn't shift its content.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 12 },
  chip: {
    flexGrow: 1,
    flexBasis: '29%',
    maxWidth: '32%',
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: AppColors.white_pure,
    borderRadius: 14,
    backgroundColor: AppColors.white_pure,
  },
  chosen: { borderColor: AppColors.THEME_PINK },
});
