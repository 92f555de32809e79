/*
 * Shows the banners a second time in a wider pager without dots, with a row of cards under each
 * workshop. It keeps its own page, so a swipe here does not move the slot at the top of the home
 * page, nor the other way round. A tap on a picture goes through the same press from
 * useBannerActions as it does there.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Pager } from '@/components/pages/Pager';
import { Text } from '@/components/Text';
import type { WorkshopEvent } from '@/domain/records/classes';
import { AppColors, AppFonts, lifted, normalize, screenWidth, width_layout } from '@/theme';

import { BannerSlide } from './BannerSlide';
import { useBannerActions } from './useBannerActions';
import type { HomeUser } from '../../shared/homeUser';

/** They only show that there are several times: the banner above them takes the tap. */
const batches = [
  {
    who: 'Working Moms',
    hasTime: true,
    ground: '#F4ECFB',
    accent: '#CA9FEC',
    pill: '#CA9FEC',
    rim: '#BC7BEF',
  },
  {
    who: 'Home Makers',
    hasTime: true,
    ground: '#FFF7E6',
    accent: '#FBAE00',
    pill: '#FCC64E',
    rim: '#FBAE00',
  },
  {
    who: 'Flexible Time',
    hasTime: false,
    ground: '#EBF6F1',
    accent: '#4BAE87',
    pill: '#4BAE87',
    rim: '#33A577',
  },
];

/** The banners once more, larger, with three batches under each workshop. */
export function FlatListSliderNewEvent({ data, user }: { data: WorkshopEvent[]; user: HomeUser }) {
  // Cut to the list at render and not reset: a page of 4 with three banners left shows page 2,
  // while the state stays at 4 until the pager reports another.
  const [page, setPage] = useState(0);
  const { press } = useBannerActions(user);
  // Has to stay below the hooks, as React needs them in the same order at each render. It also
  // keeps the cut below from giving -1.
  if (data.length === 0) return null;
  // hasDate is false here, so a booked workshop counts down on the days before it too, and no date
  // strip appears. Promotions and other banners get the picture without the cards.
  return (
    <Pager page={Math.min(page, data.length - 1)} onPage={setPage} hasDots={false} style={styles.slider}>
      {data.map((banner, index) => (
        <View key={index} style={styles.slide}>
          <BannerSlide
            banner={banner}
            width={screenWidth - 20}
            hasDate={false}
            onPress={() => void press(banner)}
          />
          {banner.main_type === 'event' && (
            <View style={styles.batches}>
              {batches.map((batch) => (
                <BatchCard key={batch.who} {...batch} />
              ))}
            </View>
          )}
        </View>
      ))}
    </Pager>
  );
}

/**
 * Its props are typed from the entries of batches, so a field added to each entry there can be
 * used here without a second declaration. ground fills the card, accent colours the words and the
 * icon, and pill and rim colour the label at the bottom, which is a plain Text and takes no press.
 */
const BatchCard = ({ who, hasTime, ground, accent, pill, rim }: (typeof batches)[number]) => (
  <View style={[styles.batch, { backgroundColor: ground }]}>
    {hasTime ? (
      <>
        <Text style={[styles.day, { color: accent }]}>
          25th <Text style={styles.month}>April</Text>
        </Text>
        <Text style={styles.time}>8:00 AM To 9:00 AM</Text>
      </>
    ) : (
      <LineIcon name="clock" size={35} color={accent} />
    )}
    <Text style={styles.ideal}>Ideal for</Text>
    <Text style={[styles.who, { color: accent }]}>{who}</Text>
    <Text style={[styles.pill, { backgroundColor: pill, borderColor: rim }]}>Book Now</Text>
  </View>
);

/**
 * These two and grey have to stand above the sheet, which reads them while the module loads.
 * BatchCard can stand above all of them, since it reads styles only when it renders.
 */
const { FONT_FAMILY_REGULAR: regular, FONT_FAMILY_BOLD: bold } = AppFonts;
const grey = '#999999';

/**
 * The cards of a row stretch to the same height. The 'auto' margin on ideal takes up what is left
 * in each, so the lower lines stand level although the icon and the two lines of time differ in
 * height.
 */
const styles = StyleSheet.create({
  slider: { marginTop: 20 },
  slide: { flexGrow: 1 },
  batches: { flexDirection: 'row', marginTop: 5, marginHorizontal: 7, paddingBottom: 5 },
  batch: { flex: 1, margin: 3, padding: 6, borderRadius: 10, ...lifted(5) },
  day: { fontFamily: bold, fontSize: normalize(15) },
  month: { fontFamily: regular, fontSize: normalize(11) },
  time: { fontFamily: bold, fontSize: normalize(10), color: grey },
  ideal: { marginTop: 'auto', paddingTop: 6, fontFamily: regular, fontSize: normalize(12), color: grey },
  who: { fontFamily: bold, fontSize: normalize(13) },
  pill: {
    alignSelf: 'center',
    width: width_layout(25),
    marginTop: 8,
    paddingVertical: 4,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 15,
    fontFamily: bold,
    fontSize: normalize(12),
    textAlign: 'center',
    color: AppColors.white_pure,
  },
});
