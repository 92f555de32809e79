import { Image, StyleSheet, View } from 'react-native';

import { SITE_HOST } from '@/api/endpoints';
import { Repeating } from '@/components/motion/Repeating';
import { Text } from '@/components/Text';
import { moderateScale as m, scale as h, verticalScale as v } from '@/theme';
import { COLORS, FONTS } from '@/theme/sheets/LearnStyle';

/** Of the houses that have written about us: the picture's number on our site, and its width. */
const logos = [
  [3, 92],
  [34, 82],
  [18, 80],
  [31, 86],
  [32, 90],
  [7, 84],
  [24, 90],
  [33, 82],
  [22, 84],
  [1, 86],
].map(([file, width]) => ({ uri: `${SITE_HOST}/assets/image/brand/${file}.png`, width: m(width!) }));

const height = m(34);
const gap = h(24);
const speed = 50;
/** A row ends with a gap, so that the next one follows it like another logo. */
const rowWidth = logos.reduce((sum, { width }) => sum + width + gap, 0);

/** Logos that drift by without end. One that can't be had leaves its place empty. */
export function FeaturedByMarquee() {
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        Featured By
      </Text>
      <Text style={styles.subtitle}>We are proud to be recognized by leading media houses.</Text>
      <View style={styles.window} aria-hidden>
        <Repeating style={styles.strip} translateX={[0, -rowWidth]} duration={(rowWidth / speed) * 1000}>
          {[...logos, ...logos].map(({ uri, width }, place) => (
            <Image key={place} source={{ uri }} resizeMode="contain" style={{ width, height }} />
          ))}
        </Repeating>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginHorizontal: h(16), marginTop: v(24) },
  title: { fontFamily: FONTS.bold, fontSize: m(20), textAlign: 'center', color: COLORS.gray900 },
  subtitle: {
    marginTop: v(8),
    fontFamily: FONTS.regular,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: COLORS.gray500,
  },
  window: { overflow: 'hidden', height, marginTop: v(20) },
  strip: { flexDirection: 'row', gap, width: 2 * rowWidth },
});
