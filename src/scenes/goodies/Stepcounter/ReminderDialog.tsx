/*
 * Lets her pick a time and save it as a reminder, and shows which time would count. useReminder
 * holds the picked and the saved time and receives onClose, so the save button itself does not
 * close the dialog. The dialog is visible as long as it is mounted, which leaves opening and
 * closing to the parent.
 */
import { StyleSheet } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Dialog } from '@/components/overlays/Dialog';
import { Text } from '@/components/Text';
import { formatTime12hr } from '@/domain/walk';
import { MomentInput } from '@/platform/MomentInput';

import { pink, sheet } from './sheet';
import { useReminder } from './useReminder';

/** Asks when, later today, she wants to be reminded. */
export function ReminderDialog({ onClose }: { onClose: () => void }) {
  const { picked, saved, setTime, save } = useReminder(onClose);
  const now = new Date();
  // The picked time goes before the saved one, but a time that has passed is skipped. At 15:00, a
  // picked 14:00 and a saved 18:00 show 18:00, while a picked 16:00 shows 16:00. If neither lies
  // ahead, the line is left out.
  const time = [picked, saved].find((each) => each && each > now);
  return (
    <Dialog
      visible
      title="Set Reminder"
      onClose={onClose}
      closesOutside
      actions={[{ label: 'Save', onPress: () => void save() }]}
    >
      <MomentInput mode="time" label="Select Time" value={picked} onPick={setTime} style={styles.select}>
        <LineIcon name="clock" size={20} color={pink} />
        <Text style={sheet.label}>Select Time</Text>
      </MomentInput>
      {time && <Text style={[sheet.value, styles.time]}>{`Reminder Time: ${formatTime12hr(time)}`}</Text>}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  select: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    marginTop: 12,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: pink,
  },
  time: { marginTop: 12, textAlign: 'center' },
});
