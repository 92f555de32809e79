/*
 * Shows the user's live sessions as a pager of picture cards, and nothing at all when there is no
 * user or nothing is live. Each render filters `user.info` through `liveNow` with the current
 * time, so the cards follow the clock as well as the data. The list keeps the page number, while
 * each card hands its item to `joinLive`, which picks the class or the workshop route by the
 * item's `main_type`.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Blinking } from '@/components/motion/Blinking';
import { Pager } from '@/components/pages/Pager';
import { PinkButton } from '@/components/PinkButton';
import { TapArea } from '@/components/TapArea';
import { Text } from '@/components/Text';
import { useDashboardUser, type DashboardUser } from '@/core/session/useDashboardUser';
import { isWatchOnTvOffered } from '@/domain/liveClasses';
import { liveNow } from '@/domain/liveNow';
import type { LiveSessionItem } from '@/domain/records/classes';
import { WatchOnTv } from '@/features/classes/WatchOnTv';
import { useNow } from '@/lib/useNow';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { joinLive, titleOf } from './liveItem';

/** What is live now, as pictures on top of the Session tab. */
export function SessionLiveList() {
  const spoken = useSpoken();
  const user = useDashboardUser();
  const now = useNow(15_000);
  // The number can outlive the pages it was set for, so it is clamped when drawn: on page 2 of
  // three cards, one session ending gives `Math.min(2, 1)`, the new last card.
  const [page, setPage] = useState(0);

  const items = user ? liveNow(user.info, now, { eventsOnly: true, todayDecides: true }) : [];
  // This return must stay below the hooks, which have to run on every render. It also keeps the
  // clamp below from giving -1 for an empty list.
  if (!user || items.length === 0) return null;
  return (
    <View role="region" aria-label={spoken('Live now')} style={styles.list}>
      <Pager page={Math.min(page, items.length - 1)} onPage={setPage}>
        {items.map((item, index) => (
          <PictureCard key={String(item.event_key ?? index)} item={item} user={user} />
        ))}
      </Pager>
    </View>
  );
}

function PictureCard({ item, user }: { item: LiveSessionItem; user: DashboardUser }) {
  // One handler serves both the picture and the button. 'HomeScreen' matters for workshops alone,
  // as `joinLive` doesn't pass it on to `joinClass`.
  const join = () => void joinLive(item, user, 'HomeScreen');
  // With `||` an empty address falls through to the next picture too; with neither, the card shows
  // its background colour.
  const picture = item.large_image || item.profile_image;

  return (
    <View style={styles.card}>
      {/* Beside the way to the television, not around it: a tap in its sheet would count as one on the card. */}
      <TapArea style={StyleSheet.absoluteFill} onPress={join}>
        {!!picture && <Image source={{ uri: picture }} style={styles.picture} />}
      </TapArea>
      <View style={styles.overlay}>
        <View style={styles.texts}>
          <Blinking half={800} lasts={Infinity}>
            <Text style={styles.label}>{item.isLiveNowGlobalLabel}</Text>
          </Blinking>
          <Text style={styles.title} numberOfLines={2}>
            {titleOf(item, user.info.user_type)}
          </Text>
        </View>
        <View>
          <PinkButton title="Join Now" style={styles.button} textStyle={styles.buttonText} onPress={join} />
          {item.main_type === 'event' && isWatchOnTvOffered(user.info.disable_watch_on_big_screen) && (
            <WatchOnTv
              classType="event"
              classKey={item.event_key}
              eventKey={item.event_key}
              opensAfter={0}
              onDark
            />
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The overlay lies over the tap area, so `box-none` there and `none` on the texts let a tap
 * between the buttons reach the picture below.
 */
const styles = StyleSheet.create({
  list: { marginTop: 16 },
  card: {
    minHeight: 160,
    justifyContent: 'flex-end',
    marginHorizontal: 16,
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: AppColors.borderP,
  },
  picture: { flex: 1 },
  overlay: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 14,
    backgroundColor: 'rgba(0,0,0,0.45)',
    pointerEvents: 'box-none',
  },
  texts: { flex: 1, gap: 2, pointerEvents: 'none' },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 12, color: AppColors.white_pure },
  title: {
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.white_pure,
  },
  button: { alignSelf: 'center', borderRadius: 20 },
  buttonText: { fontSize: 14 },
});
