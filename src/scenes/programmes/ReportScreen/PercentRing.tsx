import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { ease, useValue } from '@/components/motion/motion';
import { Ring } from '@/components/Ring';
import { Text, type TextProps } from '@/components/Text';
import type { Num } from '@/domain/records/envelope';
import { AppColors } from '@/theme';
import { ReportStyle as sheet } from '@/theme/sheets/ReportStyle';

interface Props {
  /** Without one there is no ring. */
  percent?: Num;
  diameter: number;
  /** Of the arc and of the track beneath it. */
  widths: [arc: number, track: number];
  textSize?: number;
  label?: string;
  labelStyle?: TextProps['style'];
}

/** Runs up to the value. */
function useCount(target: number) {
  const value = useValue(0);
  const [count, setCount] = useState(0);
  useEffect(() => {
    const listener = value.addListener((now) => setCount(now.value));
    const motion = Animated.timing(value, {
      toValue: target,
      duration: 800,
      easing: ease,
      useNativeDriver: false,
    });
    motion.start();
    return () => {
      motion.stop();
      value.removeListener(listener);
    };
  }, [value, target]);
  return count;
}

/** How much of something is done. */
export function PercentRing({ percent, diameter, widths, textSize = 14, label, labelStyle }: Props) {
  const count = useCount(Math.min(100, Math.max(0, Number(percent) || 0)));
  if (percent === undefined) return null;
  return (
    <View style={styles.place}>
      <Ring
        // At nothing a dot shows where it begins, or the black track would read as a full ring.
        part={Math.max(count / 100, 0.001)}
        size={diameter}
        widths={widths}
        colors={[AppColors.GREEN, AppColors.BLACK]}
        startAngle={240}
      >
        <Text style={[sheet.percentageTextReport, { fontSize: textSize }]}>{Math.round(count)}%</Text>
      </Ring>
      {label && <Text style={[sheet.reportSubText, labelStyle]}>{label}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', paddingHorizontal: 5 },
});
