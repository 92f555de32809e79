/*
 * Lets her pick one of the yoga batches and sends the choice to the server. A tap is kept in
 * `tapped`, `selected` checks it against the current list, and `confirm` sends its key. The dialog
 * doesn't hide itself: `visible` belongs to the parent, which learns of the result through
 * `onChosen` or `onSkip`.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { changeScheduleOfBatchAPI } from '@/api';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Dialog } from '@/components/overlays/Dialog';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { useAccountCall } from '@/core/session/session';
import { yogaBatchKey } from '@/domain/batches';
import type { Language } from '@/domain/language';
import type { Batch } from '@/domain/records/user';
import { getString } from '@/texts/classes';
import { AppColors, AppFonts } from '@/theme';

interface Props {
  visible: boolean;
  /**
   * Give the same objects from render to render. The choice is matched by identity, so a rebuilt
   * array of equal copies loses it.
   */
  batches: Batch[];
  language: Language;
  /** The back button: she chooses another time. */
  onSkip(): void;
  /** The server has her choice. */
  onChosen(): void;
}

/** At which time of the day she joins the live yoga. */
export function YogaBatchDialog({ visible, batches, language, onSkip, onChosen }: Props) {
  // Holds the batch object itself, not its key or index. After the list is replaced the old object
  // may remain here, but it no longer matches anything, so no option is marked and the button is
  // disabled.
  const [tapped, setTapped] = useState<Batch | null>(null);
  const { busy, run } = useAccountCall();
  // A new list begins without a choice.
  const selected = batches.find((batch) => batch === tapped);

  const confirm = async () => {
    const key = yogaBatchKey(selected);
    // Also covers a selected batch for which no key comes back, a case that the disabled button
    // doesn't catch.
    if (!key) return fireSnackbar('please select yoga batch first.');
    const answer = await run(({ user_key, token }) => changeScheduleOfBatchAPI(user_key, key, '', token));
    // With no answer the choice stays marked, so she can confirm again without tapping it anew.
    if (!answer) return;
    // Cleared because the state outlives the closing if the parent only sets `visible` to false;
    // the dialog would otherwise open again with the old choice.
    setTapped(null);
    onChosen();
    fireSnackbar(answer.message, AppColors.GREEN);
  };

  // The button is also disabled while `busy` is set, so a second press can't send the same change
  // during the call.
  return (
    <Dialog
      visible={visible}
      language={language}
      icon={<LineIcon name="meditation" size={44} strokeWidth={1.6} color={AppColors.THEME_PINK} />}
      title={getString(language, 'yoga_batch_select_dialog_head')}
      text={getString(language, 'yoga_batch_select_dialog_desc')}
      onBack={onSkip}
      actions={[{ label: 'Confirm Batch', disabled: !selected || busy, onPress: () => void confirm() }]}
    >
      <View style={styles.options} role="radiogroup">
        {batches.map((batch, index) => (
          <Option
            key={index}
            time={batch.batch_time_tag ?? ''}
            isSelected={batch === selected}
            onPress={() => setTapped(batch)}
          />
        ))}
      </View>
    </Dialog>
  );
}

interface OptionProps {
  time: string;
  isSelected: boolean;
  onPress(): void;
}

/**
 * Keeps no state: the parent compares each batch with `selected`, so marking one option unmarks
 * the other.
 */
function Option({ time, isSelected, onPress }: OptionProps) {
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.option, isSelected && styles.selected]}
    >
      <Text style={[styles.time, isSelected && styles.selectedTime]}>{time}</Text>
    </Pressable>
  );
}

/**
 * `selected` changes only colours. The border of 1.5 is there from the start in the same colour as
 * the ground, so an option doesn't change size when chosen.
 */
const styles = StyleSheet.create({
  options: { gap: 8, marginTop: 20 },
  option: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 14,
    borderWidth: 1.5,
    borderColor: AppColors.accent22,
    backgroundColor: AppColors.accent22,
  },
  selected: { borderColor: AppColors.THEME_PINK, backgroundColor: '#FFF1F5' },
  time: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 15,
    textAlign: 'center',
    color: AppColors.DARL_GRAY,
  },
  selectedTime: { fontFamily: AppFonts.FONT_FAMILY_EN_500 },
});
