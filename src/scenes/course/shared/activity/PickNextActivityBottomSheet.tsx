/*
 * Lists the activities of the launch's day in a bottom sheet, as a row of small coloured bars
 * above a grid of round pictures. One state is derived for each item, and bars and cells both take
 * their colour from it, so the two always agree. The owner shows and closes the sheet through a
 * ref; a tap on a cell closes it from within and then opens the activity.
 */
import type { Ref } from 'react';
import { useImperativeHandle, useRef } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text } from '@/components/Text';
import { progress } from '@/domain/activities';
import { asLanguage } from '@/domain/language';
import type { DayModuleItem } from '@/domain/records/activities';
import { useDayList } from '@/features/activities/dayList';
import { useOpenActivity } from '@/features/activities/openActivity';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, facesOf, scale } from '@/theme';

import { useActivity } from './ActivityProvider';

/**
 * Finished, the one to do now, or neither. An 'open' item can be tapped just as the others can.
 */
type State = 'done' | 'next' | 'open';

/**
 * Typed as a full record, so a new state will not compile until it has a colour here.
 */
const colours: Record<State, string> = {
  done: AppColors.GREEN,
  next: AppColors.THEME_PINK,
  open: AppColors.borderS,
};

/** The day's activities as a grid; a tap opens one in place of the present one. */
export function PickNextActivityBottomSheet({ ref }: { ref: Ref<BottomSheetRef> }) {
  const { launch } = useActivity();
  // The list and the opening below both use list_day, so the chosen item is opened for the same
  // day it was listed under.
  const { items } = useDayList(launch.list_day);
  // A position in items, not a key. It must be compared with places in this same unfiltered,
  // unsorted list.
  const { next } = progress(items);
  // With replace set, the chosen activity takes the place of the present screen, so going back
  // does not lead through each activity picked before.
  const open = useOpenActivity({ replace: true, day: launch.list_day });
  const sheet = useRef<BottomSheetRef>(null);
  // The inner sheet has its own ref, and the owner's handle passes calls on to it. It is looked up
  // at the time of the call, so a call before the sheet has mounted does nothing.
  useImperativeHandle(ref, () => ({
    show: () => sheet.current?.show(),
    close: () => sheet.current?.close(),
  }));

  // Done is tested first and wins even at the next place. With next at 1 and only the first of
  // three items done, the states are 'done', 'next', 'open'. Only the number 1 counts as done.
  const stateOf = (item: DayModuleItem, place: number): State =>
    item.is_done === 1 ? 'done' : place === next ? 'next' : 'open';
  // The sheet is told to close before the navigation starts, because this screen is about to be
  // replaced.
  const pick = (item: DayModuleItem) => {
    sheet.current?.close();
    open(item);
  };

  return (
    <BottomSheetNew label="Pick Next Activity" ref={sheet} height={scale(500)}>
      <Text style={styles.title} role="heading">
        Pick Next Activity
      </Text>
      <View style={styles.bars}>
        {items.map((item, place) => (
          <View
            key={item.module_key ?? place}
            style={[styles.segment, { backgroundColor: colours[stateOf(item, place)] }]}
          />
        ))}
      </View>
      <View style={styles.grid}>
        {items.map((item, place) => (
          <Cell
            key={item.module_key ?? place}
            item={item}
            state={stateOf(item, place)}
            fontFamily={facesOf(asLanguage(launch.user_lang)).w400}
            onPress={() => pick(item)}
          />
        ))}
      </View>
    </BottomSheetNew>
  );
}

interface CellProps {
  item: DayModuleItem;
  state: State;
  fontFamily: string;
  onPress(): void;
}

function Cell({ item, state, fontFamily, onPress }: CellProps) {
  const spoken = useSpoken();
  // The spoken form of the state, as the colour and the tick say nothing to a screen reader. An
  // 'open' item has an empty mark, which the label filters out: "Walk, NEXT" but plain "Walk". The
  // name under the picture is hidden from the reader, since the label already holds it.
  const mark = { done: spoken('done'), next: 'NEXT', open: '' }[state];
  return (
    <View style={styles.cell}>
      <Pressable
        role="button"
        aria-label={[item.module_name, mark].filter(Boolean).join(', ')}
        onPress={onPress}
        style={({ pressed }) => [
          styles.frame,
          { borderColor: colours[state] },
          state === 'next' && styles.nextFrame,
          pressed && styles.pressed,
        ]}
      >
        {!!item.module_image && <Image source={{ uri: item.module_image }} style={styles.picture} />}
        {state === 'done' && (
          <View style={styles.tick}>
            <LineIcon name="check" size={scale(12)} strokeWidth={3} color={AppColors.white_pure} />
          </View>
        )}
        {state === 'next' && (
          <View style={styles.pill}>
            <Text style={styles.pillText}>NEXT</Text>
          </View>
        )}
      </Pressable>
      <Text style={[styles.name, { fontFamily }]} numberOfLines={2} aria-hidden>
        {item.module_name}
      </Text>
    </View>
  );
}

/**
 * Three cells of 33.33% fill a row. The frame is a circle because its radius is half its width, 37
 * of 74, and the picture of 64 leaves 5 on each side, in which the border of 2 lies. Tick and pill
 * are placed absolutely, so they shift neither picture nor name.
 */
const styles = StyleSheet.create({
  title: {
    marginTop: 20,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
    color: AppColors.DARL_GRAY,
  },
  bars: { flexDirection: 'row', justifyContent: 'center', gap: scale(5), marginTop: 12, marginBottom: 22 },
  segment: { width: scale(18), height: 3, borderRadius: 2 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20, paddingHorizontal: scale(24) },
  cell: { width: '33.33%', alignItems: 'center', gap: 8 },
  frame: {
    width: scale(74),
    height: scale(74),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: scale(37),
    backgroundColor: AppColors.white_pure,
  },
  nextFrame: { backgroundColor: AppColors.LIGHT_PINK },
  pressed: { opacity: 0.7 },
  picture: { width: scale(64), height: scale(64), borderRadius: scale(32) },
  tick: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: scale(20),
    height: scale(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(10),
    backgroundColor: AppColors.GREEN,
  },
  pill: {
    position: 'absolute',
    bottom: -6,
    left: -4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: AppColors.THEME_PINK,
  },
  pillText: {
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 10,
    lineHeight: 14,
    color: AppColors.white_pure,
  },
  name: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: AppColors.LIGHT_GRAY },
});
