import { StyleSheet, View } from 'react-native';

import CalendarIcon from '@/components/illustrations/CalendarIcon';
import HeartFilledIcon from '@/components/illustrations/HeartFilledIcon';
import HeartOutlineIcon from '@/components/illustrations/HeartOutlineIcon';
import BabySizeToolIcon from '@/features/tools/icons/BabySizeToolIcon';
import OmChantToolIcon from '@/features/tools/icons/OmChantToolIcon';
import StepToolIcon from '@/features/tools/icons/StepToolIcon';
import WaterToolIcon from '@/features/tools/icons/WaterToolIcon';
import { AppColors } from '@/theme';

import { Section } from './pieces';

const tools = { BabySizeToolIcon, StepToolIcon, WaterToolIcon, OmChantToolIcon };
const marks = { CalendarIcon, HeartOutlineIcon, HeartFilledIcon };

export function Drawings() {
  return (
    <Section title="Drawings">
      <View style={styles.row}>
        {Object.entries(tools).map(([name, Drawing]) => (
          <Drawing key={name} width={70} height={70} />
        ))}
      </View>
      <View style={styles.row}>
        {Object.entries(marks).map(([name, Drawing]) => (
          <Drawing key={name} width={30} height={30} />
        ))}
        {Object.entries({ ...tools, ...marks }).map(([name, Drawing]) => (
          <Drawing key={name} />
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    backgroundColor: AppColors.white_pure,
  },
});
