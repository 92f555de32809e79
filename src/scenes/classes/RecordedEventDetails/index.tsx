/*
 * Plays the video whose link came with the route, or says that there is none. Two routes share it
 * and differ only in reporting: RecordedEventDetails sends a screen view on opening and the time
 * spent on leaving, the other route sends neither.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarMainBook } from '@/components/bars/ToolBarMainBook';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import { EventBus } from '@/core/events';
import type { ScreenProps } from '@/core/navigation/routes';
import { AppKeys } from '@/domain/appKeys';
import { videoLink } from '@/domain/videoLink';
import { watchedTime } from '@/domain/workshops';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { useHardwareBack } from '@/lib/useHardwareBack';
import { osName } from '@/platform/device';
import { AppColors, AppFonts } from '@/theme';

/** The video of a workshop. Of a recorded one it tells, when she leaves, how long she has watched. */
export default function RecordedEventDetails({
  navigation,
  route,
}: ScreenProps<'RecordedEventDetails' | 'LiveDemoClassVideoPreview'>) {
  // The route may come without parameters; the link is then undefined, and `videoLink` below
  // decides between the player and the text.
  const link = route.params?.video_url_event;
  const isRecorded = route.name === 'RecordedEventDetails';
  // The initialiser runs only at the first render, so later renders do not move the starting time.
  const [openedAt] = useState(() => Date.now());

  // Both ways back, the toolbar's arrow and the hardware button, must go through here, or the time
  // would not be told. It is the time since the screen opened, whether or not the video was
  // playing: after two and a half minutes `watchedTime` gets 150000 milliseconds. The event goes
  // out before the screen is left.
  const leave = () => {
    if (isRecorded) {
      EventBus.emit(AppKeys.TRACK_EVENT, { watched_time: watchedTime(Date.now() - openedAt) });
    }
    navigation.goBack();
  };
  // Takes the place of the system's own step back, which would leave without the event.
  useHardwareBack(leave);
  useEffect(() => {
    if (isRecorded) void analyticsForScreen('recorded_event_watch', 'recorded_event_watch', osName);
  }, [isRecorded]);

  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={styles.page}>
      <ToolBarMainBook titleName="Event" leftImage={pictures.ic_back} onLeftImagePress={leave} />
      {videoLink(link) ? (
        <LinkPlayer link={link} share={0.32} />
      ) : (
        <Text style={styles.none}>Event not found</Text>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
  none: {
    paddingVertical: 80,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 15,
    color: AppColors.LIGHT_GRAY,
  },
});
