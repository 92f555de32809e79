/*
 * Shows a button that asks for the list of qualities and opens a dialog where she picks some and
 * saves them. The answer becomes chips, and chips that are not null mount the dialog. Closing sets
 * them back to null, which unmounts it, so the next opening calls useWishes afresh with an empty
 * list. The dialog cuts the chips into rows, and its Done button saves the picks and moves on to
 * another screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { getDesireBabyListAPI } from '@/api';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Dialog } from '@/components/overlays/Dialog';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import { itsMessage, useAnswer } from '@/core/useAnswer';
import { usePress } from '@/core/usePress';
import { ProgressRing } from '@/features/programme/qualities/ProgressRing';
import { useWishes } from '@/features/programme/qualities/useWishes';
import { saveWishes } from '@/features/programme/qualities/wishes';
import { useLater } from '@/lib/useLater';
import { getString as qualityText } from '@/texts/babyQuality';
import { getString } from '@/texts/dashboardHome';
import { AppColors, facesOf } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { chipsOf, choiceOf, rowsOf, type Chip } from './qualityRows';
import type { SectionProps } from '../shared/sections';

/** The way to the qualities that she wishes for her child, and their dialog. */
export function Qualities({ user, navigation }: SectionProps) {
  // Null while the dialog is closed. It is kept apart from the answer in list, so that a list
  // which arrives without a press does not open the dialog.
  const [chips, setChips] = useState<Chip[] | null>(null);
  const later = useLater();
  // isWanted is false because the list is needed only after a press: open asks for it through
  // retry.
  const list = useAnswer(
    (token) => getDesireBabyListAPI(token),
    ({ data = [] }) => {
      const loaded = chipsOf(data);
      // An empty array is truthy and would pass the check in open, so it is turned into undefined
      // and no dialog without chips can open.
      return loaded.length > 0 ? loaded : undefined;
    },
    { isWanted: false, say: itsMessage },
  );
  // The list may also come by itself later, after a press that failed.
  const open = async () => {
    // Without a loaded list chips stays null and the dialog stays shut. With one, the opening goes
    // through later instead of being set at once.
    const loaded = await list.retry();
    if (loaded) later(200, () => setChips(loaded));
  };

  return (
    <>
      <Pressable role="button" style={styles.opener} onPress={() => void open()}>
        {list.isAsking ? <Spinner /> : <LineIcon name="star" size={18} color={AppColors.THEME_PINK} />}
        <Text style={[styles.openerText, { fontFamily: facesOf(user.language).w500 }]}>
          {getString(user.language, 'choose_qualities')}
        </Text>
      </Pressable>
      {chips && <QualitiesDialog {...{ user, navigation, chips }} onClose={() => setChips(null)} />}
    </>
  );
}

interface DialogProps extends SectionProps {
  /**
   * Holds at least one chip, since an empty answer is turned away in Qualities.
   */
  chips: Chip[];
  onClose(): void;
}

function QualitiesDialog({ user: { language }, navigation, chips, onClose }: DialogProps) {
  // picks and toggleSelection serve the chips below; whatever else the hook returns goes to
  // ProgressRing as it is.
  const { picks, toggleSelection, ...mood } = useWishes<Chip>([]);
  const { busy, press } = usePress();
  // It gives way to the screen that prepares her plan, and is back with her picks if they could not be saved.
  const isFocused = useIsFocused();
  const rows = rowsOf(chips);
  const heading = qualityText(language, 'heading');

  const _closeQualityModal = () => {
    // With nothing picked she only gets the message: nothing is saved, the screen does not change
    // and the dialog stays open.
    if (picks.length === 0)
      return fireSnackbar(getString(language, 'select_quality_val'), AppColors.red_color);
    void press(async () => {
      // The save is started before the navigation but awaited after it, so she does not wait here
      // for the answer. Awaiting it first would hold back the next screen. onClose runs only on a
      // truthy result; otherwise the dialog stays mounted, hidden until this screen has the focus
      // again.
      const saving = saveWishes(choiceOf(rows, picks));
      navigation.navigate('IntermidiateScreen', { user_lang: language });
      if (await saving) onClose();
    });
  };

  return (
    <Dialog
      visible={isFocused}
      language={language}
      title={heading}
      text={qualityText(language, 'subheading')}
      onClose={onClose}
      actions={[{ label: getString(language, 'done'), onPress: _closeQualityModal }]}
      busy={busy}
    >
      <ProgressRing label={heading} picked={picks.length} {...mood} />
      {rows.map((row, index) => (
        <View key={index} style={styles.row}>
          {row.map((chip) => {
            // includes compares by identity, and the rows are built again at each render. So
            // rowsOf has to pass on the very chip objects: with copies, no chip would show as
            // selected after a tap.
            const isSelected = picks.includes(chip);
            return (
              <Pressable
                key={chip.id}
                role="checkbox"
                aria-checked={isSelected}
                style={[HomeStyle.qualityCircleModal, isSelected && HomeStyle.qualityCircleModalSelected]}
                onPress={() => toggleSelection(chip)}
              >
                <Text
                  style={[
                    isSelected ? HomeStyle.doneModalTextQualitySelected : HomeStyle.doneModalTextQuality,
                    { fontFamily: facesOf(language).w400 },
                  ]}
                >
                  {chip.name}
                </Text>
              </Pressable>
            );
          })}
        </View>
      ))}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  opener: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 46,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: AppColors.OFFWHITE,
  },
  openerText: { flexShrink: 1, fontSize: 14, color: AppColors.DARL_GRAY },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
