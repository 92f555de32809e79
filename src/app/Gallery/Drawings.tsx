/*
 * Draws the tool icons, the smaller marks and the logo badge beside a text box, all on a white
 * background. Two lookup objects feed the rows, so adding a component to one of them is enough to
 * have it drawn. Each drawing appears twice: once at a fixed size, and once without width or
 * height, which shows the size it takes by itself.
 */
import { StyleSheet, View } from 'react-native';

import { GradientSecretBox } from '@/components/GradientSecretBox';
import CalendarIcon from '@/components/illustrations/CalendarIcon';
import HeartFilledIcon from '@/components/illustrations/HeartFilledIcon';
import HeartOutlineIcon from '@/components/illustrations/HeartOutlineIcon';
import LogoBadge from '@/components/illustrations/LogoBadge';
import BabySizeToolIcon from '@/features/tools/icons/BabySizeToolIcon';
import OmChantToolIcon from '@/features/tools/icons/OmChantToolIcon';
import StepToolIcon from '@/features/tools/icons/StepToolIcon';
import WaterToolIcon from '@/features/tools/icons/WaterToolIcon';
import { AppColors } from '@/theme';

import { Section } from './pieces';

/**
 * Shorthand properties make each component's name its key, and that name serves as the React key
 * below, so it must stay unique within a row.
 */
const tools = { BabySizeToolIcon, StepToolIcon, WaterToolIcon, OmChantToolIcon };
/**
 * Merged with tools for the unsized pass, giving 4 + 3 = 7 drawings; a name used in both objects
 * would appear there only once.
 */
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
      <View style={styles.row}>
        <LogoBadge />
        <View style={styles.rest}>
          <GradientSecretBox topText="A secret of happy mothers" quoteText="Talk to your baby every day" />
        </View>
      </View>
    </Section>
  );
}

/**
 * The wrapping row lets drawings flow onto a new line on a narrow screen, and flex: 1 gives the
 * text box the width the badge leaves.
 */
const styles = StyleSheet.create({
  rest: { flex: 1 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    backgroundColor: AppColors.white_pure,
  },
});
