/*
 * Lets her pick the wait between glasses with a time picker, reading the time of day as a length:
 * 01:30 means an hour and a half. The owner holds the value; a pick comes back through `setTime`
 * as text.
 */
import dayjs from 'dayjs';
import { View } from 'react-native';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { MomentInput } from '@/platform/MomentInput';
import { WaterCalculatorStyle as sheet } from '@/theme/sheets/WaterCalculatorStyle';

interface Props {
  /** A date and time, of which only the hour and the minute count. */
  time: string;
  setTime: (time: string) => void;
}

/** How long she wants to wait between two glasses. */
export function SelectInterval({ time, setTime }: Props) {
  const interval = dayjs(time);
  const choose = (moment: Date) => {
    // The sum is 0 only at 00:00, a wait of no length, which is refused and leaves the old value.
    // 00:10 gives 10 and passes. The text carries no time zone, so dayjs reads the same hour back
    // as local time.
    if (moment.getHours() + moment.getMinutes() === 0) fireSnackbar('Please select a valid time');
    else setTime(dayjs(moment).format('YYYY-MM-DDTHH:mm:ss'));
  };
  return (
    <MomentInput
      mode="time"
      minuteInterval={10}
      label="Time between glasses"
      value={interval.toDate()}
      onPick={choose}
      style={sheet.timeSelectionContainer}
    >
      <Digits title="Hour" value={interval.format('HH')} />
      <Digits title="Min" value={interval.format('mm')} />
    </MomentInput>
  );
}

const Digits = ({ title, value }: { title: string; value: string }) => (
  <View style={sheet.selectionContainer}>
    <View style={sheet.timeContainer}>
      <Text style={sheet.timeValue}>{value}</Text>
    </View>
    <Text style={sheet.timeSelectionTitle}>{title}</Text>
  </View>
);
