/*
 * Wraps an activity's content in a scroll view that makes way for the keyboard, and tells the
 * floating arrow what it needs to know. Layout, content size and scroll events each feed one piece
 * of state, from which the arrow learns whether the page is at its top and whether there is
 * anything to scroll.
 */
import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { PageContent } from '@/components/pages/PageContent';
import { scale } from '@/theme';

import { Quecard } from './Quecard';
import { ScrollArrowFab } from './ScrollArrowFab';

interface Props {
  /** Stands above the tips. */
  head?: ReactNode;
  hasTips?: boolean;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The scrolling part of an activity: its tips, then what it shows, with an arrow to the end and back. */
export function ActivityScroll({ head, hasTips = true, children, style }: Props) {
  const scroll = useRef<ScrollView>(null);
  // Also true for negative offsets, which iOS reports while the page bounces at its top.
  const [isAtTop, setAtTop] = useState(true);
  // The visible height. Together with `length` it decides on the arrow: content of 500 in a room
  // of 600 disables it, as do the two zeros before the first layout.
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  return (
    <AboveKeyboard style={styles.fill}>
      <ScrollView
        ref={scroll}
        contentContainerStyle={[styles.content, style]}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
        onContentSizeChange={(_width, height) => setLength(height)}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setAtTop(nativeEvent.contentOffset.y <= 0)}
      >
        <PageContent page={scroll}>
          {head}
          {hasTips && <Quecard style={styles.tips} />}
          {children}
        </PageContent>
      </ScrollView>
      <ScrollArrowFab scrollRef={scroll} isAtTop={isAtTop} disabled={length <= room} />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingBottom: 90 },
  tips: { marginHorizontal: scale(20), marginTop: 8, marginBottom: 4 },
});
