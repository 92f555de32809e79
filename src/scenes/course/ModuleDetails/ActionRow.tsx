/*
 * Draws a line with the like heart at its start and small tags at its end, in a plain, a habit and
 * a recipe form. Each form picks the fields for its tags and hands them to Row, which sets the
 * common order. The heart, the tags and the day label take what they need from useActivity rather
 * than through props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { LikeHeart } from '@/components/LikeHeart';
import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import type { ActivityDetailItem, Recipe } from '@/domain/records/content';
import { isOn } from '@/domain/records/values';
import { AppColors, AppFonts, facesOf } from '@/theme';
import { ModuleDetailStyle as sheet } from '@/theme/sheets/ModuleDetailStyle';

import type { PartProps } from './part';
import { useActivity } from '../shared/activity/ActivityProvider';

function LikeButton({ item }: { item: ActivityDetailItem }) {
  const { like } = useActivity();
  // No state is kept here: the heart follows the item's is_love_it. The promise from like is
  // dropped, so the row does not wait for it.
  return <LikeHeart isLiked={isOn(item.is_love_it)} onPress={() => void like(item)} />;
}

interface TagProps {
  text?: string | null;
  hasClock?: boolean;
}

/** How long it takes, or when it does most good. */
function Tag({ text, hasClock }: TagProps) {
  const { launch } = useActivity();
  // An absent or empty text gives no tag, so the rows can pass optional fields unchecked.
  if (!text) return null;
  return (
    <View style={[sheet.PrimeryButton, styles.tag]}>
      {hasClock && <LineIcon name="clock" size={14} color={AppColors.textColorS} />}
      <Text
        style={[
          sheet.PrimeryButtonText,
          styles.tagText,
          { fontFamily: facesOf(asLanguage(launch.user_lang)).w400 },
        ]}
      >
        {text}
      </Text>
    </View>
  );
}

/**
 * What is given as left stands between the heart and the tags; the tags take the remaining width
 * and wrap within it.
 */
function Row({ item, left, children }: { item: ActivityDetailItem; left?: ReactNode; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <LikeButton item={item} />
      {left}
      <View style={styles.tags}>{children}</View>
    </View>
  );
}

export function ActionRow({ item }: PartProps) {
  return (
    <Row item={item}>
      <Tag text={item.duration} hasClock />
      <Tag text={item.suitable_time} />
    </Row>
  );
}

/** Which day of the habit's course it is, too. */
export function HabitRow({ item, besides }: PartProps) {
  const { launch } = useActivity();
  const days = besides.exploreData?.length;
  // With habit_day 3 and 21 entries this reads 'Day 3/21'. Without entries the total is left out,
  // and a missing or zero habit_day counts as 1.
  const label = (
    <View style={styles.day}>
      <Text style={styles.dayText}>
        Day {launch.habit_day || 1}
        {!!days && `/${days}`}
      </Text>
    </View>
  );
  return (
    <Row item={item} left={label}>
      <Tag text={item.duration} hasClock />
      <Tag text={item.suitable_time} />
    </Row>
  );
}

/**
 * PartProps knows only the general item, hence the cast; it checks nothing at run time, and an
 * item without recipe_time simply gets no tag.
 */
export function RecipeRow({ item }: PartProps) {
  return (
    <Row item={item}>
      <Tag text={(item as Recipe).recipe_time} hasClock />
    </Row>
  );
}

/**
 * The tag styles follow the shared sheet in the style arrays, so the zeros here win over its
 * margins and paddings.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 10, marginHorizontal: 13 },
  tags: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 8,
    marginRight: 7,
  },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    marginRight: 0,
    paddingHorizontal: 10,
    paddingVertical: 4,
  },
  tagText: { flexShrink: 1, paddingHorizontal: 0, paddingVertical: 0, fontSize: 13, lineHeight: 20 },
  day: { paddingHorizontal: 12, paddingVertical: 3, borderRadius: 10, backgroundColor: AppColors.THEME_PINK },
  dayText: {
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 13,
    lineHeight: 20,
    color: AppColors.white_pure,
  },
});
