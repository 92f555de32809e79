/*
 * Shows four cards: cycle length, ovulation date, fertility window and a way into the history. The
 * values are turned into text first, with a dash for what is missing, and renderCard then draws
 * each card from that plain description.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures, type PictureName } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { fertileFrom } from '@/domain/cycle';
import { showDay, type Day } from '@/domain/day';
import { AppFonts } from '@/theme';

import { CycleToolColors } from '../cycleColors';

/**
 * onPress decides the card's kind: with it the card is a button with an arrow, without it a plain
 * view.
 */
interface Card {
  title: string;
  value: string;
  colour: string;
  icon: PictureName;
  onPress?(): void;
}

/**
 * cycleDay may be empty, and its card then shows the dash.
 */
interface Props {
  cycleDay: string;
  ovulation: Day;
  onHistory(): void;
}

const none = '–';

export function Cards({ cycleDay, ovulation, onHistory }: Props) {
  // An empty text here means there is no date to show. The ovulation and fertility cards both test
  // it, so they fall back to the dash together.
  const date = showDay(ovulation, 'MMM-DD');
  const cards: Card[] = [
    {
      title: 'Cycle Length',
      value: cycleDay ? `${cycleDay} Days` : none,
      colour: '#E1D7FF',
      icon: 'cycle_menstruation',
    },
    { title: 'Ovulation Date', value: date || none, colour: '#f7c8d5', icon: 'cycle_ovulation' },
    {
      title: 'Fertility Window',
      value: date ? `${showDay(fertileFrom(ovulation), 'MMM-DD')} – ${date}` : none,
      colour: '#D0F6CC',
      icon: 'cycle_fertility',
    },
    {
      title: 'History',
      value: 'See History',
      colour: '#FFDFCF',
      icon: 'cycle_history',
      onPress: onHistory,
    },
  ];
  return <View style={styles.cards}>{cards.map(renderCard)}</View>;
}

/**
 * The title doubles as the React key, so no two cards may share one.
 */
function renderCard({ title, value, colour, icon, onPress }: Card) {
  const Box = onPress ? Pressable : View;
  return (
    <Box
      key={title}
      role={onPress && 'button'}
      onPress={onPress}
      style={[styles.card, { backgroundColor: colour }]}
    >
      <View style={styles.disc}>
        <Image source={pictures[icon]} style={styles.icon} />
      </View>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.value}>{value}</Text>
      {onPress && (
        <View style={styles.arrow}>
          <LineIcon name="right" color={CycleToolColors.primary} size={16} />
        </View>
      )}
    </Box>
  );
}

/**
 * Two cards of 45% fit in a row and a third wraps; flexGrow then shares out the rest. In a width
 * of 360 that is 162 + 162 + 12 = 336, and the remaining 24 makes each card 174 wide.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  card: { flexGrow: 1, flexBasis: '45%', gap: 6, padding: 14, borderRadius: 18 },
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 4,
    borderRadius: 20,
    backgroundColor: CycleToolColors.background,
  },
  icon: { width: 24, height: 24 },
  title: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 15, color: CycleToolColors.textPrimary },
  value: { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: 13, color: CycleToolColors.textPrimary },
  arrow: {
    position: 'absolute',
    right: 14,
    bottom: 14,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: CycleToolColors.background,
  },
});
