/*
 * Chooses what stands at the top of the page: a notice after a failed load, the banners that can
 * be pressed, or the card of the recorded workshop followed by the promotional pictures. Both
 * pagers take their page from the parent and report a swipe through onPage.
 */
import { StyleSheet, View } from 'react-native';

import { Pager } from '@/components/pages/Pager';
import { bookedSlot } from '@/domain/workshops';
import { Unready } from '@/features/content/Unready';
import { screenWidth } from '@/theme';

import { BannerPicture, BannerSlide } from './BannerSlide';
import { RecordedCard } from './RecordedCard';
import { useBannerActions } from './useBannerActions';
import type { Banners } from './useBanners';
import type { HomeUser } from '../../shared/homeUser';

interface Props {
  user: HomeUser;
  banners: Banners;
  /** The one in view. */
  page: number;
  onPage(page: number): void;
}

const width = screenWidth - 40;

/** On top of the page: the workshops that she can book, or her own time for the recorded one. */
export function EventSlot({ user, banners, page, onPage }: Props) {
  const { of, list, recorded } = banners;
  if (of.state === 'failed') return <Unready of={of} isSection />;
  // With two banners and a recorded workshop that has no slot yet, the banners show; once a slot
  // is booked, the card takes over. With no banners the card shows even unbooked, so that she can
  // book there.
  if (!recorded || (list.length > 0 && !bookedSlot(recorded))) {
    return <FlatListSlider {...{ user, banners, page, onPage }} />;
  }

  // Events are left out, and these pictures take no tap. The card is page 0, so with three
  // promotions the last page is 3, the full length and not one less.
  const promotions = list.filter(({ main_type }) => main_type === 'promotional');
  return (
    <Pager page={Math.min(page, promotions.length)} onPage={onPage} style={styles.slot}>
      {[
        <View key="recorded_event" style={styles.card}>
          <RecordedCard {...{ user, recorded }} />
        </View>,
        ...promotions.map(({ small_image }, index) => (
          <View key={index} style={styles.card}>
            <BannerPicture uri={small_image} />
          </View>
        )),
      ]}
    </Pager>
  );
}

function FlatListSlider({ user, banners: { list }, page, onPage }: Props) {
  const { press } = useBannerActions(user);
  // Has to come before the cut below, which would give -1 for an empty list. The cut itself is for
  // a page that lies past the end once the list gets shorter.
  if (list.length === 0) return null;
  return (
    <Pager page={Math.min(page, list.length - 1)} onPage={onPage} style={styles.slot}>
      {list.map((banner, index) => (
        <BannerSlide key={index} {...{ banner, width }} hasDate onPress={() => void press(banner)} />
      ))}
    </Pager>
  );
}

const styles = StyleSheet.create({
  slot: { marginTop: 15 },
  card: { width, alignSelf: 'center', overflow: 'hidden', borderRadius: 10 },
});
