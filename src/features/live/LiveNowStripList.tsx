/*
 * Shows the sessions from `useLiveNow` as a pager of cards with a close button, and nothing while
 * there is no user or no session. It also completes what a guest began before signing in: the
 * replay hook hands back the item she tapped, and if that is still live she joins it here.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Pager } from '@/components/pages/Pager';
import { useIntentReplay } from '@/core/session/guest';
import { useDashboardUser } from '@/core/session/useDashboardUser';
import { endsLater } from '@/domain/liveNow';
import { joinWorkshop } from '@/features/workshops/joinWorkshop';
import { useSpoken } from '@/texts/spoken';
import { AppColors, lifted } from '@/theme';

import { LiveCard } from './LiveCard';
import { useLiveNow } from './useLiveNow';

interface Props {
  /** Where a guest who has to sign in first goes on. */
  parentScreen: string;
  /** False where the page itself goes on with what a guest had tapped before she signed in. */
  replays?: boolean;
}

/** What is live now, at the foot of a page: it scrolls above it. */
export function LiveNowStripList({ parentScreen, replays = true }: Props) {
  const spoken = useSpoken();
  const user = useDashboardUser();
  const { items, dismiss } = useLiveNow();
  const [activeIndex, setActiveIndex] = useState(0);
  // The list can shrink while a later page is open. With `activeIndex` 2 and two items left, the
  // page becomes min(2, 1) = 1. With an empty list max(-1, 0) keeps it at 0, and `shown` is
  // undefined.
  const page = Math.min(activeIndex, Math.max(items.length - 1, 0));
  const shown = items[page];

  // Stands before the early return below, since hooks must run in the same order at every render.
  // The condition holds the replay back until there is a user to join with.
  useIntentReplay(
    'isFromBookEventAction',
    replays && user !== null,
    ({ item }) => {
      // Signing in takes time, so the end of the session is compared with the present moment
      // again. The `in` check only asks whether the item has the field, not what it holds.
      const isStillLive = item && 'isLive' in item && endsLater(item, new Date());
      if (user && isStillLive) void joinWorkshop(item, user, parentScreen);
    },
    parentScreen,
  );

  if (!user || !shown) return null;
  return (
    <View style={styles.strip} role="region" aria-label={spoken('Live now')}>
      <Pager page={page} onPage={setActiveIndex}>
        {items.map((item, index) => (
          <LiveCard
            key={String(item.event_key ?? index)}
            item={item}
            user={user}
            parentScreen={parentScreen}
          />
        ))}
      </Pager>
      <Pressable
        role="button"
        aria-label={spoken('Close')}
        style={styles.close}
        onPress={() => {
          // Only the session in view is handed to `dismiss`. Afterwards the pager starts from the
          // first page instead of staying at an index that now belongs to another session.
          dismiss(shown);
          setActiveIndex(0);
        }}
      >
        <View style={styles.closeDisc}>
          <Image source={pictures.ic_cancel} style={styles.closeMark} tintColor={AppColors.LIGHT_GRAY} />
        </View>
      </Pressable>
    </View>
  );
}

/**
 * The auto margin pushes the strip to the bottom of a column with room to spare. The close button
 * begins 26 points above the strip, so a parent that clips would cut it off. Its pressable square
 * is 44 points, the disc centred in it 28, so the disc reaches from 18 points above the strip's
 * edge to 10 below.
 */
const styles = StyleSheet.create({
  strip: {
    marginTop: 'auto',
    paddingTop: 14,
    paddingBottom: 4,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: AppColors.LIGHT_PINK,
    ...lifted(10),
  },
  close: {
    position: 'absolute',
    top: -26,
    right: 8,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeDisc: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: AppColors.white_pure,
    ...lifted(3),
  },
  closeMark: { width: 16, height: 16 },
});
