/*
 * Shows the talks as two groups of cards and hands the tapped item back to the caller. Suggestions
 * answers an empty list with a notice; otherwise it splits the list and draws Cards twice, each
 * time with its own title, hint and way to label an item. A group without items leaves itself out,
 * heading included, so the other can stand alone. The Boundary around them replaces the whole
 * section with a notice when rendering throws.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Boundary } from '@/components/pages/Boundary';
import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import type { ActivityDetailItem } from '@/domain/records/content';
import { AppColors, AppFonts, facesOf, scale } from '@/theme';

import { durationLabel, monthLabel, splitSuggestions } from './suggestions';
import { PartnerLink } from '../shared/activity/PartnerLink';

interface Props {
  items: ActivityDetailItem[];
  language?: string;
  onPressItem(item: ActivityDetailItem): void;
}

/** What she and her partner can tell the baby: the talks of the day, and those that stay for a month. */
export const VeduvasamvadSuggestions = (props: Props) => (
  <Boundary
    instead={() => (
      <Text style={[styles.notice, styles.failure]} role="alert">
        Something went wrong while showing suggestions.
      </Text>
    )}
  >
    <Suggestions {...props} />
  </Boundary>
);

function Suggestions({ items, language, onPressItem }: Props) {
  // Asks about the whole list before the split, so a day that has only talks of the month does not
  // bring up this notice.
  if (items.length === 0)
    return <Text style={styles.notice}>No Samvad suggestions available right now.</Text>;
  const { day, month } = splitSuggestions(items);
  // What both groups share. The items are left out on purpose, since each group gets its own part
  // of them.
  const cards = { language, onPressItem };
  return (
    <View style={styles.section}>
      <PartnerLink hasBrackets />
      <Cards
        {...cards}
        title="Today's Samvad"
        hint="New suggestions tomorrow"
        items={day}
        labelOf={durationLabel}
      />
      <Cards
        {...cards}
        title="Month focus"
        hint="New suggestions next month; repeat for better result"
        items={month}
        labelOf={monthLabel}
        isOfMonth
      />
    </View>
  );
}

/**
 * Here `items`, taken over from Props, is the part of one group and not the whole list.
 */
interface CardsProps extends Props {
  title: string;
  hint: string;
  /**
   * An empty text means that the card has no label.
   */
  labelOf(item: ActivityDetailItem): string;
  /**
   * Gives the cards their other background and hides the suitable time.
   */
  isOfMonth?: boolean;
}

function Cards({ title, hint, items, language, labelOf, isOfMonth = false, onPressItem }: CardsProps) {
  // These faces go to the item's own title and time; heading, hint and label keep fixed ones.
  const { w400, w500 } = facesOf(asLanguage(language));
  if (items.length === 0) return null;
  // The place serves as key where an item has none. `!!` turns an empty label into false, because
  // a bare string may not stand in a View outside a Text. On cards of the month the time's Text
  // stays, though empty: it fills the foot and so keeps the arrow at the right edge.
  return (
    <View>
      <Text style={styles.title} role="heading">
        {title}
      </Text>
      <Text style={styles.hint}>{hint}</Text>
      <View style={styles.cards}>
        {items.map((item, place) => (
          <Pressable
            key={item.key ?? place}
            role="button"
            onPress={() => onPressItem(item)}
            style={({ pressed }) => [styles.card, isOfMonth && styles.ofMonth, pressed && styles.pressed]}
          >
            {!!labelOf(item) && <Text style={styles.label}>{labelOf(item)}</Text>}
            <Text style={[styles.cardTitle, { fontFamily: w500 }]}>{item.title}</Text>
            <View style={styles.foot}>
              <Text style={[styles.time, { fontFamily: w400 }]}>{!isOfMonth && item.suitable_time}</Text>
              <LineIcon name="right" size={18} color={AppColors.THEME_PINK} />
            </View>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/**
 * Two cards of 48% fill a row and leave 4% between them; a third would need 144% and wraps. Cards
 * in one row stretch to the tallest, and the growing title pushes each foot down, so that the
 * arrows line up.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: scale(20) },
  notice: {
    padding: 24,
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 14,
    textAlign: 'center',
    color: AppColors.LIGHT_GRAY,
  },
  failure: { color: AppColors.ERROR_COLOR },
  title: {
    marginTop: 14,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 18,
    lineHeight: 26,
    color: AppColors.DARL_GRAY,
  },
  hint: {
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 12,
    lineHeight: 18,
    color: AppColors.LIGHT_GRAY,
  },
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 12,
    marginTop: 12,
  },
  card: {
    width: '48%',
    minHeight: 132,
    padding: 14,
    borderRadius: 18,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  ofMonth: { backgroundColor: AppColors.pncoursecard1 },
  pressed: { opacity: 0.85 },
  label: {
    marginBottom: 6,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 12,
    lineHeight: 16,
    color: AppColors.LIGHT_GRAY,
  },
  cardTitle: { flexGrow: 1, fontSize: 15, lineHeight: 23, color: AppColors.DARL_GRAY },
  foot: { flexDirection: 'row', alignItems: 'flex-end', gap: 4, marginTop: 10 },
  time: { flex: 1, fontSize: 12, lineHeight: 18, color: AppColors.THEME_PINK },
});
