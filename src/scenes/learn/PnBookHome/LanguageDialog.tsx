/*
 * Asks in a dialog which language to read in, with one radio tile for each. It keeps no choice of
 * its own: `current` marks the selected tile and a press is passed to `onChoose`. The cross and
 * the back action call `onClose`, but a choice calls `onChoose` alone, so the caller has to hide
 * the dialog through `visible` in both cases.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { DialogCard } from '@/components/overlays/DialogCard';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, facesOf, height_layout } from '@/theme';

/**
 * Each name stands in its own script, so a reader can find hers whatever language is set. The
 * order is that of the tiles, row by row: gujarati and hindi, then english and marathi.
 */
const languages: [Language, string][] = [
  ['gujarati', 'ગુજરાતી'],
  ['hindi', 'हिंदी'],
  ['english', 'English'],
  ['marathi', 'मराठी'],
];

interface Props {
  visible: boolean;
  /**
   * If it is not in the list above, no tile is marked.
   */
  current: Language;
  onClose(): void;
  /**
   * Also called for a press on the current language, so the receiver must cope with an unchanged
   * value.
   */
  onChoose(language: Language): void;
}

/** The language of the books alone; the app keeps hers. */
export const LanguageDialog = ({ visible, current, onClose, onChoose }: Props) => {
  const spoken = useSpoken();
  return (
    <DialogCard visible={visible} label="select language" onBack={onClose} style={styles.box}>
      <Pressable role="button" aria-label={spoken('Close')} style={styles.close} onPress={onClose}>
        <Image source={pictures.ic_cancel} style={styles.closeMark} />
      </Pressable>
      <Text role="heading" style={styles.title}>
        select language
      </Text>
      <View role="radiogroup" aria-label={spoken('Language')} style={styles.languages}>
        {languages.map(([language, name]) => {
          // One flag drives the fill, the name's colour, the tick and `aria-checked`, so what is
          // seen and what is read aloud agree.
          const isSelected = language === current;
          // The face below comes from the tile's own language and not from `current`, as a font
          // for one script may lack the letters of another.
          return (
            <Pressable
              key={language}
              role="radio"
              aria-checked={isSelected}
              style={({ pressed }) => [
                styles.language,
                isSelected && styles.selected,
                pressed && { opacity: 0.8 },
              ]}
              onPress={() => onChoose(language)}
            >
              <Text
                style={[
                  styles.name,
                  { fontFamily: facesOf(language).w500 },
                  isSelected && styles.selectedName,
                ]}
              >
                {name}
              </Text>
              {isSelected && (
                <View style={styles.tick}>
                  <LineIcon name="check" size={18} color={AppColors.white_pure} />
                </View>
              )}
            </Pressable>
          );
        })}
      </View>
    </DialogCard>
  );
};

/**
 * A basis of 40% puts two tiles in a row, since three would need 120%, and `flexGrow` widens them
 * to fill it. `tick` is absolute, so the name stays centred when its tile is chosen.
 */
const styles = StyleSheet.create({
  box: { paddingTop: 0, paddingHorizontal: 16, paddingBottom: 22, borderRadius: 20 },
  close: {
    alignSelf: 'flex-end',
    width: 44,
    height: 44,
    marginRight: -8,
    marginTop: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeMark: { width: 26, height: 26 },
  title: {
    marginTop: -12,
    marginBottom: 18,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: 18,
    color: AppColors.THEME_PINK,
  },
  languages: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  language: {
    flexGrow: 1,
    flexBasis: '40%',
    height: height_layout(9),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: AppColors.NEW_WHITE,
  },
  selected: { backgroundColor: AppColors.THEME_PINK },
  name: { fontSize: 16, lineHeight: 26, color: AppColors.DARL_GRAY },
  selectedName: { color: AppColors.white_pure },
  tick: { position: 'absolute', right: 10 },
});
