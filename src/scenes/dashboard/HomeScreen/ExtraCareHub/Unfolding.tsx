import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ease, useValue } from '@/components/motion/motion';

export const unfoldingTime = 240;

interface Props {
  isOpen: boolean;
  onFolded(): void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Takes the height of what it holds bit by bit, and gives it back before it goes. */
export function Unfolding({ isOpen, onFolded, style, children }: Props) {
  const [full, setFull] = useState(0);
  const height = useValue(0);
  const toValue = isOpen ? full : 0;
  const end = useEffectEvent(() => !isOpen && onFolded());

  useEffect(() => {
    // The page below moves along, which only the script can do.
    const motion = Animated.timing(height, {
      toValue,
      duration: unfoldingTime,
      easing: ease,
      useNativeDriver: false,
    });
    motion.start(({ finished }) => finished && end());
    return () => motion.stop();
  }, [height, toValue, isOpen]);

  return (
    <Animated.View style={[style, { height, overflow: 'hidden' }]}>
      <View
        style={styles.measured}
        // Behind another screen a browser gives it none.
        onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setFull(layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // A phone gives any other child of a parent without height none either.
  measured: { position: 'absolute', left: 0, right: 0 },
});
