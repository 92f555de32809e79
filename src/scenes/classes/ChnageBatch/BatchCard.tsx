import dayjs from 'dayjs';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { parseStart } from '@/domain/live';
import { listOf } from '@/domain/records/listOf';
import type { Batch, BatchClass } from '@/domain/records/user';
import { AppColors, AppFonts, hitSlop, lifted, scale } from '@/theme';
import { ChnageBatchStyle as sheet } from '@/theme/sheets/ChnageBatchStyle';

interface Props {
  batch: Batch;
  isTicked: boolean;
  /** Says that the batch is hers, in place of the tick. */
  hasTag: boolean;
  onPress(): void;
}

/** A batch with its hours; its classes unfold beneath. One without classes isn't shown. */
export function BatchCard({ batch, isTicked, hasTag, onPress }: Props) {
  const [isOpen, setOpen] = useState(false);
  const classes = listOf(batch.yogaList ?? batch.scheduleList);
  const [first] = classes;
  if (!first) return null;

  const name = `${(batch.batch_name ?? '').toUpperCase()} (${first.start_time} - ${first.end_time})`;
  return (
    <View style={[styles.card, isTicked && styles.ticked]}>
      <Pressable role="radio" aria-checked={isTicked} aria-label={name} style={styles.head} onPress={onPress}>
        <Text style={styles.name}>{name}</Text>
        {hasTag ? (
          <Text style={styles.tag}>selected</Text>
        ) : (
          <View style={[styles.box, isTicked && styles.boxTicked]}>
            {isTicked && <LineIcon name="check" size={16} strokeWidth={3} color={AppColors.white_pure} />}
          </View>
        )}
      </Pressable>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        hitSlop={hitSlop(4, 8, 8, 8)}
        style={styles.toggle}
        onPress={() => setOpen(!isOpen)}
      >
        <Text style={styles.toggleText}>{isOpen ? 'Close' : 'View schedule'}</Text>
        <View style={isOpen && styles.turned}>
          <LineIcon name="down" size={16} color={AppColors.THEME_PINK} />
        </View>
      </Pressable>
      {isOpen && classes.map((item, index) => <ClassLines key={String(item.id ?? index)} item={item} />)}
    </View>
  );
}

function ClassLines({ item }: { item: BatchClass }) {
  const start = parseStart(item.start_date);
  const hours = `${item.start_time} to ${item.end_time}`;
  return (
    <View style={styles.lines}>
      {!!item.description && <Text style={styles.strong}>{item.description}</Text>}
      <View style={sheet.listHeader}>
        <Text style={[sheet.scheduleHeader, styles.strong]}>{item.teacher_name}</Text>
        <Text style={styles.day}>{item.day_name}</Text>
      </View>
      <Text style={sheet.scheduleDetail}>{item.designation}</Text>
      <Text style={sheet.scheduleTime}>
        {start ? `Start on ${dayjs(start).format('DD/MM/YYYY')}, ${hours}` : hours}
      </Text>
    </View>
  );
}

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_500: medium } = AppFonts;

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    paddingHorizontal: scale(14),
    paddingBottom: 6,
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
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: AppColors.light_gray,
    borderRadius: 8,
  },
  boxTicked: { borderColor: AppColors.THEME_PINK, backgroundColor: AppColors.THEME_PINK },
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
  toggle: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 40 },
  toggleText: { fontFamily: medium, fontSize: scale(12), color: AppColors.THEME_PINK },
  turned: { transform: [{ rotate: '180deg' }] },
  lines: { paddingVertical: 10, borderTopWidth: 1, borderTopColor: AppColors.NEW_WHITE },
  strong: { fontFamily: medium, fontSize: scale(13), lineHeight: scale(20), color: AppColors.Search },
  day: { fontFamily: medium, fontSize: scale(12), color: AppColors.THEME_PINK },
});
