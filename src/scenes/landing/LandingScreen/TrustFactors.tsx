import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { LineIcon, type LineIconName } from '@/components/illustrations/LineIcon';
import { useValue } from '@/components/motion/motion';
import { Text } from '@/components/Text';
import { AppColors, AppFonts, scale, screenWidth } from '@/theme';

const signs: LineIconName[] = ['target', 'chat', 'loop', 'star', 'meditation'];
const perWindow = 4000;

/** Why others trust us, passing by without end. */
export function TrustFactors({ factors }: { factors: { name?: string }[] }) {
  const [width, setWidth] = useState(0);
  const place = useValue(0);

  useEffect(() => {
    if (width === 0) return;
    const run = Animated.loop(
      Animated.timing(place, {
        toValue: 1,
        duration: (perWindow * (screenWidth + width)) / screenWidth,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    run.start();
    return () => run.stop();
  }, [place, width]);

  if (factors.length === 0) return null;
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [screenWidth, -width] });
  return (
    <View style={styles.strip}>
      <Animated.View
        style={[styles.row, { transform: [{ translateX }] }]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {factors.map(({ name = '' }, index) => {
          const [first, ...rest] = name.split(' ');
          return (
            <View key={index} style={styles.box}>
              <LineIcon name={signs[index % signs.length]!} size={18} color={AppColors.THEME_PINK} />
              <Text style={styles.text}>
                <Text style={styles.strong}>{first}</Text> {rest.join(' ')}
              </Text>
            </View>
          );
        })}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { overflow: 'hidden', marginTop: 14 },
  row: { flexDirection: 'row', alignSelf: 'flex-start', gap: 10 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: AppColors.white_pure,
  },
  text: { fontFamily: AppFonts.FONT_FAMILY_EN_300, fontSize: scale(12.5), color: AppColors.headerColorP },
  strong: { fontFamily: AppFonts.FONT_FAMILY_EN_500 },
});
