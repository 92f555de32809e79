/*
 * Draws a fixed promotional card: a ruled ornament, a pill, a headline, figures, tags and a row of
 * overlapping letter badges. Only the headline follows the `language` prop; the other words are
 * English literals in the code. The card holds no state and makes no request, so its figures
 * change only when the arrays at the top are edited. Those arrays are mapped to views, with
 * StatCard drawing one figure and Star giving the same shape to the pill and the ratings.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { getString } from '@/texts/learn';
import { AppColors, moderateScale as m, scale as h, verticalScale as v } from '@/theme';
import { COLORS, FONTS, RADIUS, SHADOW } from '@/theme/sheets/LearnStyle';

/**
 * Fills the rating stars and the dot of the ornament, while `gold` colours the pill's star and the
 * lines beside the dot.
 */
const amber = '#F59E0B';
const gold = '#E3B341';

/**
 * `title` doubles as the React key, so two entries must not share one. `stars` is a count of full
 * stars and is not worked out from `value`; an entry without it shows none.
 */
const stats = [
  { value: '4.8', title: 'Rating', stars: 5 },
  { value: '100+', title: 'Expert Guides' },
  { value: '4', title: 'Languages' },
];
/**
 * `as const` keeps the second item typed as an exact icon name for LineIcon, not as a plain
 * string. The tag's text is also its key.
 */
const tags = [
  ['Research Backed', 'check'],
  ['Safe & secure', 'shield'],
] as const;
/**
 * Letter, background and ink, read by position. The letter is the key, so it may not repeat. From
 * the second badge on, a margin of -h(8) pulls each over the one before.
 */
const badges = [
  ['P', '#FCE7F3', '#DB2777'],
  ['A', '#ECFDF5', '#059669'],
  ['S', '#E0F2FE', '#0284C7'],
  ['R', '#FEF3C7', '#D97706'],
  ['+', '#F5F3FF', '#7C3AED'],
] as const;

/** Why so many families trust us, in a few figures. */
export const TrustStatsSection = ({ language }: { language: Language }) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <View style={styles.line} />
      <View style={styles.dot} />
      <View style={styles.line} />
    </View>
    <View style={[styles.row, styles.pill]}>
      <Star size={11} color={gold} />
      <Text style={styles.pillText}>Trusted Worldwide</Text>
    </View>
    <Text role="heading" style={styles.headline}>
      {getString(language, 'trusted')}
    </Text>
    <View style={styles.stats}>
      {stats.map((stat) => (
        <StatCard key={stat.title} {...stat} />
      ))}
    </View>
    <View style={styles.row}>
      {tags.map(([tag, icon]) => (
        <View key={tag} style={[styles.row, styles.tag]}>
          <LineIcon name={icon} size={14} color={COLORS.emerald600} />
          <Text style={styles.tagText}>{tag}</Text>
        </View>
      ))}
    </View>
    <View style={styles.badges} aria-hidden>
      {badges.map(([letter, backgroundColor, color], place) => (
        <View key={letter} style={[styles.badge, { backgroundColor }, place > 0 && { marginLeft: -h(8) }]}>
          <Text style={[styles.letter, { color }]}>{letter}</Text>
        </View>
      ))}
    </View>
    <Text style={styles.join}>Join millions of happy moms</Text>
  </View>
);

/**
 * The `stars > 0` test yields false for 0; a bare `stars &&` would hand React Native the number
 * itself, which may not stand outside a Text. With 5, Array.from makes five slots, and their index
 * can be the key because the row never changes order.
 */
const StatCard = ({ value, title, stars = 0 }: { value: string; title: string; stars?: number }) => (
  <View style={styles.stat}>
    <Text style={styles.value}>{value}</Text>
    {stars > 0 && (
      <View style={styles.starRow}>
        {Array.from({ length: stars }, (_, place) => (
          <Star key={place} size={13} color={amber} />
        ))}
      </View>
    )}
    <Text style={styles.statTitle}>{title}</Text>
  </View>
);

/**
 * The outline is drawn on a 24 by 24 grid and scaled through `viewBox`, so sizes 11 and 13 use the
 * same path.
 */
const Star = ({ size, color }: { size: number; color: string }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
    <Path d="M12 2L15 8.6L22.2 9.5L16.9 14.4L18.3 21.5L12 18L5.7 21.5L7.1 14.4L1.8 9.5L9 8.6Z" fill={color} />
  </Svg>
);

/**
 * In the style arrays `pill` and `tag` come after `row`, so their gap of h(5) replaces its h(8).
 * `stats` stretches although the card centres its children; without that the `flex: 1` figures
 * would have no full width to share.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: v(12),
    marginHorizontal: h(16),
    marginTop: v(18),
    paddingHorizontal: h(12),
    paddingVertical: v(18),
    borderRadius: RADIUS.xxl,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: h(8) },
  line: { width: h(48), height: 2, borderRadius: 1, backgroundColor: gold },
  dot: { width: m(6), height: m(6), borderRadius: m(3), backgroundColor: amber },
  pill: {
    gap: h(5),
    paddingHorizontal: h(12),
    paddingVertical: v(5),
    borderRadius: RADIUS.full,
    backgroundColor: '#FEF3C7',
  },
  pillText: { fontFamily: FONTS.semibold, fontSize: m(11), color: COLORS.pink600 },
  headline: {
    fontFamily: FONTS.bold,
    fontSize: m(18),
    lineHeight: m(27),
    textAlign: 'center',
    color: COLORS.pink600,
  },
  stats: { flexDirection: 'row', alignSelf: 'stretch', gap: h(10) },
  stat: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    paddingVertical: v(10),
    borderRadius: RADIUS.lg,
    backgroundColor: COLORS.white,
    ...SHADOW.light,
  },
  value: { fontFamily: FONTS.bold, fontSize: m(17), color: COLORS.gray900 },
  starRow: { flexDirection: 'row' },
  statTitle: { fontFamily: FONTS.regular, fontSize: m(11), color: COLORS.gray600 },
  tag: {
    gap: h(5),
    paddingHorizontal: h(10),
    paddingVertical: v(6),
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: RADIUS.full,
    backgroundColor: COLORS.white,
  },
  tagText: { fontFamily: FONTS.medium, fontSize: m(11), color: COLORS.gray700 },
  badges: { flexDirection: 'row' },
  badge: {
    minWidth: m(32),
    height: m(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.white,
    borderRadius: RADIUS.full,
    ...SHADOW.light,
  },
  letter: { fontFamily: FONTS.bold, fontSize: m(12) },
  join: { fontFamily: FONTS.regular, fontSize: m(12), color: COLORS.gray700 },
});
