import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useSpoken } from '@/platform/spoken';
import { screenWidth } from '@/theme';

interface Props {
  count: number;
  current: number;
  onPick(index: number): void;
  look(isCurrent: boolean): StyleProp<ViewStyle>;
}

const target = 44;

/** A dot for each picture, which leads to it. Where there are more than fit, the current one stays in the middle. */
export function PageDots({ count, current, onPick, look }: Props) {
  const spoken = useSpoken();
  const row = useRef<ScrollView>(null);
  const x = Math.max((current + 0.5) * target - screenWidth / 2, 0);
  useEffect(() => void row.current?.scrollTo({ x }), [x]);

  return (
    <ScrollView
      ref={row}
      horizontal
      style={styles.row}
      contentContainerStyle={styles.dots}
      showsHorizontalScrollIndicator={false}
      // A phone scrolls nothing that it has not laid out yet.
      onContentSizeChange={() => row.current?.scrollTo({ x, animated: false })}
    >
      {Array.from({ length: count }, (_, index) => (
        <Pressable
          key={index}
          role="button"
          aria-label={spoken('Picture {{number}}', { number: index + 1 })}
          aria-current={index === current}
          style={styles.place}
          onPress={() => onPick(index)}
        >
          <View style={look(index === current)} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  dots: { flexGrow: 1, justifyContent: 'center' },
  place: { width: target, height: target, alignItems: 'center', justifyContent: 'center' },
});
