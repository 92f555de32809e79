/*
 * Loads the day's video content once for the whole screen and shows it in two tabs. Launched hands
 * over the launch parameters, VideoAudio asks for the content with them, and TabbedActivity and
 * VideoScreen share that one answer. AudioScreen gets none of it, so the loader and the footer's
 * note are tied to the Video tab.
 */
import { useState } from 'react';

import { plannerVideoAPI, videoAPI } from '@/api';
import { Loader } from '@/components/overlays/Loader';
import type { ScreenProps } from '@/core/navigation/routes';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import { useDayContent } from '@/features/content/useDayContent';

import { AudioScreen } from './AudioScreen';
import { VideoScreen } from './VideoScreen';
import { Launched, TabbedActivity } from '../shared/activity/TabbedActivity';

type Props = ScreenProps<'TabStackVideoAudio'>;

export default function TabStackVideoAudio({ navigation, route }: Props) {
  return (
    <Launched navigation={navigation} route={route}>
      {(launch) => <VideoAudio navigation={navigation} launch={launch} />}
    </Launched>
  );
}

/** The day's video, and music to choose from. */
function VideoAudio({ navigation, launch }: { launch: ModuleLaunchParams } & Pick<Props, 'navigation'>) {
  const ask = launch.user_type === 'planner' ? plannerVideoAPI : videoAPI;
  const content = useDayContent(launch, ask);
  // Must match the key of the first tab below, since the note and the loader compare with this
  // name.
  const [tab, setTab] = useState('Video');

  return (
    <>
      <TabbedActivity
        navigation={navigation}
        launch={launch}
        content={content}
        hasNote={tab === 'Video'}
        onTab={(name) => {
          setTab(name);
          // Changing tabs, in either direction, doubles as a retry after a failed load.
          if (content.state === 'failed') void content.retry();
        }}
        tabs={{
          Video: <VideoScreen content={content} />,
          Audio: <AudioScreen />,
        }}
      />
      <Loader isLoading={content.state === 'loading' && tab === 'Video'} />
    </>
  );
}
