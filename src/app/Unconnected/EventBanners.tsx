/*
 * Passes three made-up banners to the slider, which moves by itself and loops. The slider reports
 * the current position, and the header repeats it.
 */
import { useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { SliderBox } from '@/scenes/classes/YogaModule/SliderBox';
import { AppColors } from '@/theme';

import type { UnconnectedProps } from './table';

/**
 * Fields common to both events; they are spread first, so that each banner adds its own picture
 * and date.
 */
const event = { main_type: 'event', event_start_time: '11:00 AM', event_end_time: '12:00 PM' };
/**
 * Covers three cases in order: an event that is live, an event that isn't, and a banner with a
 * picture alone.
 */
const banners = [
  {
    ...event,
    small_image: pictures.sessions_banner,
    event_start_date: '2026-03-05',
    isLive: 1,
    eventLiveMsg: 'Live Now',
  },
  { ...event, small_image: pictures.ic_pn_course_banner, event_start_date: '2026-03-12' },
  { small_image: pictures.ic_pn_course_banner_planner },
];

/** The slider with what its own page doesn't give it: several banners, and events among them. */
export default function EventBanners({ navigation }: UnconnectedProps) {
  // Counts from zero as the slider does, so position 0 reads "Banner 1".
  const [shown, setShown] = useState(0);
  return (
    <SafeAreaView>
      <ToolBarNew titleName={`Banner ${shown + 1}`} onLeftImagePress={navigation.goBack} />
      <SliderBox
        images={banners}
        sliderBoxHeight={200}
        dotColor={AppColors.THEME_PINK}
        inactiveDotColor="#90A4AE"
        autoplay
        circleLoop
        currentImageEmitter={setShown}
      />
    </SafeAreaView>
  );
}
