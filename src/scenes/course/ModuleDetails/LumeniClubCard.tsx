/*
 * Joins the community as soon as the card appears, so that it can show the club's own picture and
 * words, and opens the Community screen on a press. Both ways go through joinOnce, and the joining
 * ref lets a press during the early join wait for that same request. A string in place of a result
 * means there is nothing to open.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import { usePress } from '@/core/usePress';
import { joinCommunity, pressedCategory, type Joined } from '@/features/community/community';
import { quietly } from '@/platform/quietly';
import { AppColors, AppFonts } from '@/theme';

import { findClub } from './club';

/** The way from an activity to the mothers who do the same. */
export function LumeniClubCard() {
  const navigation = useNavigation();
  const [joined, setJoined] = useState<Joined | null>(null);
  const joining = useRef<Promise<Joined | string>>(null);
  const { busy, press } = usePress();
  const club = findClub(joined?.categories);

  const joinOnce = async () => {
    // The promise itself is kept, not its result, so callers that overlap share one joinCommunity
    // call.
    joining.current = joining.current ?? joinCommunity();
    const result = await joining.current;
    // Only a result that contains the club is stored. Any other is still returned to the caller,
    // but the ref is emptied.
    if (typeof result !== 'string' && findClub(result.categories)) setJoined(result);
    // The next tap tries again.
    else joining.current = null;
    return result;
  };
  // As an effect event, joinOnce can be called from the effect without being a dependency, so the
  // early join runs on mount and not after each render.
  const joinEarly = useEffectEvent(joinOnce);
  useEffect(() => void quietly(() => joinEarly()), []);

  const open = () =>
    press(async () => {
      const result = joined ?? (await joinOnce());
      if (typeof result === 'string') return;
      // pressedCategory is asked only if nothing was joined when the card was last drawn. Its key
      // then picks the category; without a match, findClub decides.
      const pressed = joined ? undefined : await pressedCategory();
      const category =
        result.categories.find(({ category_key }) => category_key === pressed) ?? findClub(result.categories);
      const { token, username, user_key } = result.member;
      // With neither a matching category nor a club, the press ends without leaving the screen.
      if (!category) return;
      const { category_key, alias, safety_note } = category;
      navigation.navigate('Community', { category_key, alias, username, token, user_key, safety_note });
    });

  // The texts fall back with ||, so an empty description also gives way to the subtitle and then
  // to the fixed words.
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      onPress={() => void open()}
    >
      {!!club?.category_image && <Image source={{ uri: club.category_image }} style={styles.picture} />}
      <View style={styles.texts}>
        <Text style={styles.title}>{club?.category_name || 'LUMENI CLUB'}</Text>
        <Text style={styles.subtitle} numberOfLines={3}>
          {club?.description || club?.subtitle || 'Inner Circle for plan subscriber'}
        </Text>
      </View>
      <View style={styles.arrow}>
        {busy ? <Spinner size="small" /> : <LineIcon name="right" size={18} color={AppColors.THEME_PINK} />}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginHorizontal: 20,
    padding: 12,
    borderRadius: 18,
    backgroundColor: AppColors.white_pure,
    boxShadow: '0 2px 12px rgba(67, 60, 74, 0.12)',
  },
  pressed: { opacity: 0.9 },
  picture: { width: 80, height: 80, borderRadius: 14 },
  texts: { flex: 1, gap: 2 },
  title: {
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 16,
    lineHeight: 24,
    color: AppColors.DARL_GRAY,
  },
  subtitle: {
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 13,
    lineHeight: 20,
    color: AppColors.LIGHT_GRAY,
  },
  arrow: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: AppColors.LIGHT_PINK,
  },
});
