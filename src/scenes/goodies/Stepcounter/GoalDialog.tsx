/*
 * Lets her raise or lower the step goal and confirm it. The number lives in the `goal` object that
 * the caller passes in, and the buttons, the figure and the saving all work on that one object.
 * The dialog keeps no copy, so closing it without "Set" runs onClose alone and puts nothing back
 * here.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/IconButton';
import { Dialog } from '@/components/overlays/Dialog';
import { Text } from '@/components/Text';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { pink, sheet } from './sheet';
import type { StepGoal } from './useStepGoal';

interface Props {
  visible: boolean;
  goal: StepGoal;
  onClose: () => void;
}

export function GoalDialog({ visible, goal, onClose }: Props) {
  const spoken = useSpoken();
  // Saves first and then closes. Nothing here waits for save or looks at its result, so the dialog
  // closes either way.
  const set = () => {
    goal.save();
    onClose();
  };
  return (
    <Dialog
      visible={visible}
      title="Set Your Step Goals"
      onClose={onClose}
      closesOutside
      actions={[{ label: 'Set', onPress: set }]}
    >
      <View style={styles.row}>
        <IconButton disc={styles.disc} icon="minus" label={spoken('Fewer steps')} onPress={goal.less} />
        <Text style={styles.goal}>{goal.goal}</Text>
        <IconButton disc={styles.disc} icon="plus" label={spoken('More steps')} onPress={goal.more} />
      </View>
      <Text style={[sheet.value, styles.unit]}>Steps</Text>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16, marginTop: 16 },
  goal: {
    minWidth: 110,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 34,
    color: AppColors.DARL_GRAY,
  },
  unit: { textAlign: 'center' },
  disc: { width: 44, height: 44, borderRadius: 22, backgroundColor: pink },
});
