/*
 * Draws one batch as a card that can be ticked and unfolded. The tick belongs to the parent, which
 * gets each press through `onPress`; whether the classes are unfolded is kept here, separately for
 * each card. `page` supplies the texts of the toggle and the `isListing` flag, which changes how
 * the name is written, how her own batch is marked and where a class's weekday stands.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { TapArea } from '@/components/TapArea';
import { Text } from '@/components/Text';
import { classesOfBatch, isOwnBatch } from '@/domain/batches';
import { showDay } from '@/domain/day';
import { hoursOf } from '@/domain/live';
import type { Batch, BatchClass } from '@/domain/records/user';
import { AppColors, AppFonts, lifted, scale } from '@/theme';
import { ChnageBatchStyle as sheet } from '@/theme/sheets/ChnageBatchStyle';

import type { BatchPage } from './pages';
import { TickBox } from '../shared/TickBox';

interface Props {
  /**
   * Only three of its fields are read: `isListing` and the two toggle texts, `fold` for an open
   * card and `unfold` for a closed one.
   */
  page: BatchPage;
  batch: Batch;
  /**
   * Decides the border, the box and `aria-checked` together, so what is seen and what a screen
   * reader says agree.
   */
  isTicked: boolean;
  onPress(): void;
}

/** A batch with its hours; its classes unfold beneath. One without classes isn't shown. */
export function BatchCard({ page: { isListing, fold, unfold }, batch, isTicked, onPress }: Props) {
  // Has to stay above the early return: React needs the same hooks on each render, and a batch may
  // gain or lose its classes between two.
  const [isOpen, setOpen] = useState(false);
  // The first class stands for the whole batch: its hours go into the heading, and if there is
  // none the card is left out.
  const classes = classesOfBatch(batch);
  const [first] = classes;
  if (!first) return null;

  const hours = hoursOf(first.start_time, first.end_time, '-');
  // The card's surface and its head report the same press, so she needn't hit the box. The toggle
  // has a handler of its own that changes only `isOpen`. In the listing her own batch carries a
  // "selected" tag in place of the box.
  return (
    <TapArea style={[styles.card, isTicked && styles.ticked]} onPress={onPress}>
      <Pressable role="radio" aria-checked={isTicked} style={styles.head} onPress={onPress}>
        <Text style={styles.name}>
          {isListing ? batch.batch_name : batch.batch_name?.toUpperCase()}
          {!!hours && ` (${hours})`}
        </Text>
        {isListing && isOwnBatch(batch) ? (
          <Text style={styles.tag}>selected</Text>
        ) : (
          <TickBox isTicked={isTicked} color={isTicked ? AppColors.THEME_PINK : AppColors.light_gray} />
        )}
      </Pressable>
      <Pressable role="button" aria-expanded={isOpen} style={styles.toggle} onPress={() => setOpen(!isOpen)}>
        <Text style={styles.toggleText}>{isOpen ? fold : unfold}</Text>
        <View style={isOpen && styles.turned}>
          <LineIcon name="down" size={16} color={AppColors.THEME_PINK} />
        </View>
      </Pressable>
      {isOpen && classes.map((item, index) => <ClassLines key={index} item={item} startsOnDay={isListing} />)}
    </TapArea>
  );
}

/** `startsOnDay`: a yoga class's weekday stands before its hours, as a weekly class's date does. */
function ClassLines({ item, startsOnDay }: { item: BatchClass; startsOnDay?: boolean }) {
  // A date wins over the weekday. Without a date, "Monday" gives "Start on Monday" if
  // `startsOnDay` is set; if it isn't, the weekday is shown beside the teacher's name instead and
  // this stays empty.
  const day = showDay(item.start_date, 'DD/MM/YYYY') || (startsOnDay && item.day_name);
  const hours = hoursOf(item.start_time, item.end_time, 'to');
  // Filtering before joining avoids a stray comma: "05/03/2025" and "10:00 to 11:00" become "Start
  // on 05/03/2025, 10:00 to 11:00", while hours alone stand by themselves.
  return (
    <View style={styles.lines}>
      {!!item.description && <Text style={styles.strong}>{item.description}</Text>}
      <View style={sheet.listHeader}>
        <Text style={[sheet.scheduleHeader, styles.strong]}>{item.teacher_name}</Text>
        {!startsOnDay && <Text style={styles.day}>{item.day_name}</Text>}
      </View>
      <Text style={sheet.scheduleDetail}>{item.designation}</Text>
      <Text style={sheet.scheduleTime}>{[day && `Start on ${day}`, hours].filter(Boolean).join(', ')}</Text>
    </View>
  );
}

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_500: medium } = AppFonts;

/**
 * The unticked card already has a border, in its own white, so ticking changes a colour and shifts
 * nothing. On iOS the tag needs `overflow: 'hidden'` for its background to follow the rounded
 * corners. `turned` makes the down arrow point up while the card is open.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    paddingHorizontal: scale(14),
    paddingBottom: 2,
    borderWidth: 1.5,
    borderColor: AppColors.white_pure,
    borderRadius: 16,
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
  ticked: { borderColor: AppColors.THEME_PINK },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingTop: 8 },
  name: {
    flex: 1,
    fontFamily: medium,
    fontSize: scale(14),
    lineHeight: scale(21),
    color: AppColors.headerColorP,
  },
  tag: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
    fontFamily: regular,
    fontSize: 12,
    color: AppColors.white_pure,
    backgroundColor: AppColors.GREEN_DARK,
  },
  toggle: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  toggleText: { fontFamily: medium, fontSize: scale(12), color: AppColors.THEME_PINK },
  turned: { transform: [{ rotate: '180deg' }] },
  lines: { paddingVertical: 10, borderTopWidth: 1, borderTopColor: AppColors.NEW_WHITE },
  strong: { fontFamily: medium, fontSize: scale(13), lineHeight: scale(20), color: AppColors.Search },
  day: { fontFamily: medium, fontSize: scale(12), color: AppColors.THEME_PINK },
});
