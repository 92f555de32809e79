/*
 * Holds the shared pieces of the page's sections: the blinking wrapper, two badges, the heading
 * with its divider, and the card style. Both badges follow one rule, that an empty text draws
 * nothing, so callers pass their text without a check of their own. They build on the same base
 * style, to which the caller's `style` is added last.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Blinking } from '@/components/motion/Blinking';
import { Text } from '@/components/Text';
import { AppColors, AppFonts, lifted, normalize } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

// What the sections of this page have in common.

/** All that is live or new blinks at one pace. */
export const Blink = ({ children }: { children: ReactNode }) => (
  <Blinking half={800} lasts={Infinity}>
    {children}
  </Blinking>
);

interface BadgeProps {
  /** No text, no badge. */
  text: string;
  /**
   * Comes after the badge's own styles and so overrides them, as when a picture card pins the
   * badge to its corner.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * For an empty text the result is `false`, which React draws as nothing. Callers turn a missing
 * label into '' first, since only the empty string is tested.
 */
export const LiveBadge = ({ text, style }: BadgeProps) =>
  text !== '' && (
    <View style={[styles.badge, style]}>
      <Blink>
        <Text style={styles.badgeText}>{text}</Text>
      </Blink>
    </View>
  );

/** Says why no class is held today. */
export const DayOffBadge = ({ text, style }: BadgeProps) =>
  text !== '' && (
    <View style={[styles.badge, styles.dayOff, style]}>
      <Text style={styles.badgeText}>{text}</Text>
    </View>
  );

export const SectionHeading = ({ title, note }: { title: string; note?: string }) => (
  <>
    <View style={styles.divider} />
    <View style={styles.heading}>
      <LineIcon name="hand" size={23} color={AppColors.THEME_PINK} />
      <View>
        <Text role="heading" style={HomeStyle.additionAddonsText}>
          {title}
        </Text>
        {note && <Text style={[HomeStyle.additionSubAddonsText, styles.note]}>{note}</Text>}
      </View>
    </View>
  </>
);

/**
 * `CC` appended to the colour is an alpha of 204 out of 255, or 80 percent, and relies on a
 * six-digit hex before it. With `pointerEvents: 'none'` a tap on a badge reaches the card beneath.
 * `dayOff` replaces only the background, so it must follow `badge` in the style array.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginTop: 15,
    padding: 14,
    borderRadius: 12,
    backgroundColor: AppColors.white_pure,
    ...lifted(3),
  },
  badge: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 5,
    backgroundColor: `${AppColors.red_color}CC`,
    pointerEvents: 'none',
  },
  dayOff: { backgroundColor: AppColors.DARL_GRAY },
  badgeText: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: normalize(11), color: AppColors.WHITE },
  divider: {
    height: StyleSheet.hairlineWidth,
    marginHorizontal: '6%',
    marginTop: 20,
    marginBottom: 12,
    backgroundColor: AppColors.VERY_LIGHT_GRAY,
  },
  heading: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 15 },
  note: { marginLeft: 8 },
});

/** A white card across the column. */
export const { card } = styles;
