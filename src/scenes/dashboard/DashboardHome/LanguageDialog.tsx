/*
 * Lets her pick the app's language from four tiles and closes once the change has succeeded. A tap
 * marks the tile first and then waits for the change, so the mark runs ahead of the result and is
 * taken back if the change reports failure. The busy flag of the change hook goes to the dialog,
 * which has no action buttons because the tap itself is the choice.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Dialog } from '@/components/overlays/Dialog';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import type { Language } from '@/domain/language';
import { BetaChip, languageNames } from '@/features/account/languages';
import { useLanguageChange } from '@/features/account/useLanguageChange';
import { getString } from '@/texts/dashboardHome';
import { AppColors, facesOf } from '@/theme';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

/**
 * The order here is the order on screen: two tiles in a row, gujarati and hindi above english and
 * marathi.
 */
const languageItemList: Language[] = ['gujarati', 'hindi', 'english', 'marathi'];

/** The four languages; a tap makes one hers. */
export function LanguageDialog({ current, onClose }: { current?: Language; onClose(): void }) {
  // Starts from the current language and is then independent of it: a later change of the prop
  // doesn't move the mark. If no language is given, no tile is marked.
  const [marked, setMarked] = useState(current);
  const { busy, change } = useLanguageChange();

  const _changeLanguage = (language: Language) =>
    whenOnline(async () => {
      setMarked(language);
      // With hindi current and a tap on english, the mark goes to english at once. A truthy result
      // closes the dialog; a falsy one puts the mark back on hindi and leaves the dialog open for
      // another try.
      if (await change(language)) onClose();
      else setMarked(current);
    });

  return (
    <Dialog
      visible
      language={current}
      title={getString(current, 'select_language')}
      onClose={onClose}
      actions={[]}
      busy={busy}
    >
      <View style={styles.items}>
        {languageItemList.map((language) => {
          // Compared with the marked language, not the current one, so the tick follows the tap.
          // Each name is set in the typeface of its own language, while the title uses that of the
          // current one.
          const isSelected = language === marked;
          return (
            <View key={language} style={styles.item}>
              <Pressable
                role="radio"
                aria-checked={isSelected}
                style={[
                  isSelected
                    ? LoginStyle.pinkCircleShapeLanguageDialog
                    : LoginStyle.lightGrayCircleShapeLanguageDialog,
                  styles.box,
                ]}
                onPress={() => void _changeLanguage(language)}
              >
                <Text
                  style={[
                    isSelected ? LoginStyle.languageTextDialog : LoginStyle.languageBlackTextDialog,
                    { fontFamily: facesOf(language).w700 },
                  ]}
                >
                  {languageNames[language]}
                </Text>
                {isSelected && (
                  <View style={[LoginStyle.selectedIconView, styles.tick]}>
                    <LineIcon name="check" size={14} strokeWidth={3} color={AppColors.white_pure} />
                  </View>
                )}
              </Pressable>
              {language === 'marathi' && <BetaChip style={styles.beta} />}
            </View>
          );
        })}
      </View>
    </Dialog>
  );
}

/**
 * Items of 50% width wrap into two columns, and the box drops the sheet's fixed width and margins
 * to fill its half. The beta chip lies outside the Pressable, placed over its lower edge; on
 * Android its elevation keeps it drawn above the box.
 */
const styles = StyleSheet.create({
  items: { flexDirection: 'row', flexWrap: 'wrap' },
  item: { width: '50%', padding: 8 },
  box: { width: 'auto', height: 104, marginHorizontal: 0, marginVertical: 0 },
  tick: { margin: 6, padding: 4, borderRadius: 11, backgroundColor: AppColors.GREEN },
  beta: { position: 'absolute', right: 8, bottom: 2, paddingHorizontal: 6, elevation: 5 },
});
