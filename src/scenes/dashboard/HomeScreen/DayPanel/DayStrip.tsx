import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { FlatList, useWindowDimensions } from 'react-native';

import { useGlobal } from '@/core/globalState';
import { isLocked } from '@/domain/activities';
import { courseLength } from '@/domain/pregnancy';
import { tellLocked, type HomeUser } from '@/scenes/dashboard/shared/homeUser';
import { HomeScreenStyle } from '@/theme/sheets/HomeScreenStyle';

import { cellOf, edge, gap } from './cells';
import { DayCell } from './DayCell';

const padding = { paddingLeft: edge, paddingRight: edge - gap };

interface Props {
  user: HomeUser;
  shownDay: number;
  onPick(day: number): void;
}

/** All days of the course in a row, her own day in the middle; those to come are locked. */
export function DayStrip({ user, shownDay, onPick }: Props) {
  const { day: ownDay, status } = user;
  const strip = useRef<FlatList<number>>(null);
  const { width } = useWindowDimensions();
  const lastDay = courseLength(status);
  const days = Array.from({ length: lastDay }, (_, index) => index + 1);

  const { length, offset } = cellOf(ownDay, ownDay);
  const centred = Math.max(offset - (width - length) / 2, 0);
  /** A browser gives it no width, and can't scroll it, while another screen hides it. */
  const laidOut = useRef({ width: 0, isCentred: false });
  const centre = (animated: boolean) => {
    strip.current?.scrollToOffset({ offset: centred, animated });
    laidOut.current.isCentred = laidOut.current.width > 0;
  };

  const answer = useGlobal('homeAnswers');
  const start = useEffectEvent(() => centre(false));
  useLayoutEffect(() => {
    start();
    // The phone may not have laid the row out yet.
    const again = setTimeout(() => start(), 250);
    return () => clearTimeout(again);
  }, [ownDay, answer]);

  const press = (day: number) => {
    if (isLocked(day, ownDay)) return tellLocked(user);
    onPick(day);
    centre(true);
  };

  return (
    <FlatList
      ref={strip}
      horizontal
      data={days}
      extraData={shownDay}
      keyExtractor={String}
      renderItem={({ item }) => (
        <DayCell day={item} ownDay={ownDay} isShown={item === shownDay} onPress={press} />
      )}
      getItemLayout={(_, index) => ({ ...cellOf(index + 1, ownDay), index })}
      initialScrollIndex={Math.max(ownDay - 4, 0)}
      contentOffset={{ x: centred, y: 0 }}
      onLayout={({ nativeEvent: { layout } }) => {
        laidOut.current.width = layout.width;
        // Its height changes while she drags it: where it stands is hers then.
        if (layout.width > 0 && !laidOut.current.isCentred) centre(false);
      }}
      initialNumToRender={9}
      windowSize={3}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[HomeScreenStyle.flatListContainerDay, padding]}
    />
  );
}
