/*
 * Draws the pressable row that leads to the tip of the day, with its texts and faces chosen by
 * language. It doesn't navigate itself: a press hands onOpen to whenOnline.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import type { Language } from '@/domain/language';
import { getString } from '@/texts/today';
import { AppColors, facesOf, scale, verticalScale } from '@/theme';

/** The way to the tip of the day. */
export function TipCard({ language, onOpen }: { language: Language; onOpen(): void }) {
  const { w400, w700 } = facesOf(language);
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      onPress={() => void whenOnline(onOpen)}
    >
      <View style={styles.holder}>
        <Image source={pictures.todays_tip} style={styles.picture} resizeMode="contain" />
      </View>
      <View style={styles.texts}>
        <Text style={[styles.title, { fontFamily: w700 }]}>{getString(language, 'todays_tip')}</Text>
        <Text style={[styles.text, { fontFamily: w400 }]}>{getString(language, 'todays_tip_text')}</Text>
      </View>
      <View style={styles.arrow}>
        <LineIcon name="right" size={scale(16)} color={AppColors.THEME_PINK} />
      </View>
    </Pressable>
  );
}

/**
 * Builds a white circle that centres its content: the radius is half the side, so 48 gives 24. The
 * size must come in already scaled, as nothing is scaled here. The const assertions keep the
 * literal types that the style types ask for; otherwise both values would widen to string.
 */
const disc = (size: number) => ({
  width: size,
  height: size,
  alignItems: 'center' as const,
  justifyContent: 'center' as const,
  borderRadius: size / 2,
  backgroundColor: AppColors.white_pure,
});

/**
 * disc is called while this object is built at module load, so it has to be declared above. The
 * holder measures 48 against a picture of 32, which leaves 8 on each side before scaling.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    marginHorizontal: scale(16),
    marginTop: verticalScale(20),
    padding: scale(12),
    borderRadius: scale(18),
    backgroundColor: AppColors.LIGHT_PINK,
  },
  pressed: { opacity: 0.8 },
  holder: disc(scale(48)),
  picture: { width: scale(32), height: scale(32) },
  texts: { flex: 1 },
  title: { fontSize: scale(15), lineHeight: scale(22), color: AppColors.headerColorP },
  text: { fontSize: scale(12), lineHeight: scale(18), color: AppColors.THEME_PINK },
  arrow: disc(scale(32)),
});
