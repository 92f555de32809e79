/*
 * Draws the activities as cards in two columns and lays the description over the pictures of those
 * rows that the parent reports as in view. The view itself measures nothing: it hands its ref and
 * layout event upwards and gets back a pair of row numbers. Card height and gap come from the same
 * module as that pair, so the drawn rows and the counted rows agree. A press passes the whole item
 * to the parent.
 */
import type { Ref } from 'react';
import { Animated, Image, Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { move, useMotion, useValue } from '@/components/motion/motion';
import { Text } from '@/components/Text';
import type { DayModuleItem } from '@/domain/records/activities';
import { useSpoken } from '@/texts/spoken';
import { AppColors, facesOf, lifted, normalize } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { rowGap, rowHeight, type Rows } from './useRowsInView';
import type { HomeUser } from '../shared/homeUser';

interface Props {
  ref: Ref<View>;
  user: HomeUser;
  items: DayModuleItem[];
  rowsInView: Rows;
  onLayout(): void;
  onOpen(item: DayModuleItem): void;
}

/** The activities two by two; a card that she sees whole tells what it is about. */
export function ActivityGrid({ ref, user, items, rowsInView: [from, to], onLayout, onOpen }: Props) {
  const spoken = useSpoken();
  const font = { fontFamily: facesOf(user.language).w700 };
  return (
    <View ref={ref} style={styles.grid} onLayout={onLayout}>
      {items.map((item, index) => {
        const isBlur = index >= 2 * from && index < 2 * to;
        // The number 1 alone counts as done; a missing value or another number leaves the card
        // plain.
        const isDone = item.is_done === 1;
        return (
          <Pressable
            key={item.module_key ?? index}
            role="button"
            style={styles.card}
            onPress={() => onOpen(item)}
          >
            <View style={[styles.label, isDone && styles.done]}>
              <Text
                numberOfLines={2}
                style={[HomeStyle.cateNameTextMain, styles.name, font, isDone && styles.doneName]}
              >
                {item.module_name}
              </Text>
              {isDone && (
                <View role="img" aria-label={spoken('Completed')}>
                  <LineIcon name="check" size={16} strokeWidth={3} color={AppColors.WHITE} />
                </View>
              )}
            </View>
            <View style={styles.frame}>
              <Image
                source={{ uri: item.module_image }}
                resizeMode="stretch"
                blurRadius={isBlur ? 35 : 0}
                style={styles.picture}
              />
              {isBlur && <Description text={item.description} font={font} />}
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * It is mounted when its row comes into view and unmounted when the row leaves, so the text fades
 * in anew each time. The opacity starts at 0, waits 200 ms and then moves to 1 over 2000 ms, while
 * the picture behind it is blurred at once.
 */
function Description({ text, font }: { text?: string; font: { fontFamily: string } }) {
  const fadeIn = useValue(0);
  useMotion(true, () => Animated.sequence([Animated.delay(200), move(fadeIn, 1, 2000)]));
  return (
    <Animated.View style={[HomeStyle.blurTextContainer, { opacity: fadeIn }]}>
      <Text style={[HomeStyle.blurText, styles.description, font]}>{text}</Text>
    </Animated.View>
  );
}

/**
 * The card doesn't clip its children, so the frame rounds its own upper corners and the label its
 * lower ones. One shared radius keeps them in line with the card's outline.
 */
const round = 12;

/**
 * Card height and bottom margin add up to exactly rowHeight: (rowHeight - rowGap) + rowGap. A
 * height or margin set here by hand would shift the cards against the row numbers. Two widths of
 * 48.5% leave 3% between the columns, and the picture's frame fills what the 44 of the label
 * leave.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', paddingHorizontal: 12 },
  card: {
    // The name is read first, and stands under the picture.
    flexDirection: 'column-reverse',
    width: '48.5%',
    height: rowHeight - rowGap,
    marginBottom: rowGap,
    borderRadius: round,
    backgroundColor: AppColors.white_pure,
    ...lifted(3),
  },
  frame: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: round,
    borderTopRightRadius: round,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  picture: { width: '100%', height: '100%' },
  description: { fontSize: normalize(14), lineHeight: normalize(20), color: AppColors.headerColorP },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderBottomLeftRadius: round,
    borderBottomRightRadius: round,
  },
  name: { flexShrink: 1 },
  done: { backgroundColor: AppColors.GREEN },
  doneName: { color: AppColors.WHITE },
});
