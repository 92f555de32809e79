/*
 * Shows habits as tiles of a radio group inside a dialog. It keeps no choice of its own: a tap
 * goes out through `onChoose`, and the mark comes back through `chosen`. Submit is handed on
 * without a check, so the owner has to deal with an empty choice.
 */
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Dialog } from '@/components/overlays/Dialog';
import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import type { HabitChoice } from '@/domain/records/content';
import { getString } from '@/texts/activity';
import { AppColors, facesOf } from '@/theme';

interface Props {
  /**
   * May be any string or missing. `asLanguage` turns it into a known language for the typefaces
   * and the dialog, while the heading is looked up with the raw value.
   */
  language?: string;
  choices: HabitChoice[];
  /**
   * Null until something is tapped; no tile is marked then.
   */
  chosen: HabitChoice | null;
  onChoose(habit: HabitChoice): void;
  onSubmit(): void;
  onClose(): void;
  busy: boolean;
}

/** The habits of which she chooses one for the week. */
export function HabitDialog({ language, choices, chosen, onChoose, onSubmit, onClose, busy }: Props) {
  // Limits the list to 45 percent of the window, 360 of 800 for example, so that the title and
  // Submit keep their room and longer lists scroll. The hook follows a rotated or resized window.
  const { height } = useWindowDimensions();
  const { w400, w700 } = facesOf(asLanguage(language));
  return (
    <Dialog
      visible
      title="select your preference"
      text={getString(language, 'habit_heading')}
      language={asLanguage(language)}
      onClose={onClose}
      actions={[{ label: 'Submit', onPress: onSubmit }]}
      busy={busy}
    >
      <ScrollView style={{ maxHeight: height * 0.45 }} contentContainerStyle={styles.tiles} role="radiogroup">
        {choices.map((habit, place) => {
          // Compares objects, not keys: `chosen` must be the very entry from `choices`, and an
          // equal copy would leave every tile unmarked. The bold pink title is separate from this
          // and follows the item's own `isSelected`.
          const isChosen = habit === chosen;
          return (
            <Pressable
              key={habit.key ?? place}
              role="radio"
              aria-checked={isChosen}
              style={[styles.tile, isChosen && styles.chosen]}
              onPress={() => onChoose(habit)}
            >
              <View style={[styles.circle, isChosen && styles.checked]}>
                {isChosen && <LineIcon name="check" size={14} strokeWidth={3} color={AppColors.white_pure} />}
              </View>
              <Text
                style={[
                  styles.title,
                  { fontFamily: w400 },
                  habit.isSelected === '1' && { fontFamily: w700, color: AppColors.THEME_PINK },
                ]}
                numberOfLines={2}
              >
                {habit.title}
              </Text>
            </Pressable>
          );
        })}
      </ScrollView>
    </Dialog>
  );
}

/**
 * Two tiles of 48 percent leave 4 percent for the gap of 10, so they fit side by side from a width
 * of 250 up. `flexGrow` spreads what remains, and it stretches the last tile of an odd number over
 * the whole row.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingTop: 16 },
  tile: {
    width: '48%',
    flexGrow: 1,
    minHeight: 64,
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderWidth: 1,
    borderColor: AppColors.borderS,
    borderRadius: 14,
  },
  chosen: { borderColor: AppColors.GREEN, backgroundColor: '#F2FAF2' },
  title: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: AppColors.DARL_GRAY },
  circle: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: AppColors.light_gray,
    borderRadius: 11,
  },
  checked: { borderColor: AppColors.GREEN, backgroundColor: AppColors.GREEN },
});
