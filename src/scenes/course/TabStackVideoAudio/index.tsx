import { useState } from 'react';

import { plannerVideoAPI, videoAPI } from '@/api';
import { Loader } from '@/components/overlays/Loader';
import type { ScreenProps } from '@/core/navigation/routes';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import NoData from '@/features/content/NoData';
import { useDayContent } from '@/features/content/useDayContent';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';

import { Film } from './Film';
import { Music } from './Music';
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
  const { answer, isLoading, hasFailed, load } = useDayContent(launch, ask);
  const [tab, setTab] = useState('Video');
  const loadMissing = () => void (answer || load());
  useReloadOnFocus(loadMissing);

  return (
    <>
      <TabbedActivity
        navigation={navigation}
        launch={launch}
        entries={answer?.data}
        hasNote={tab === 'Video'}
        onTab={(name) => {
          setTab(name);
          loadMissing();
        }}
        tabs={{
          Video: hasFailed ? (
            <NoData statusCode={0} currentDay={launch.current_day} segment="video" />
          ) : (
            <Film />
          ),
          Audio: <Music />,
        }}
      />
      <Loader isLoading={isLoading && tab === 'Video'} />
    </>
  );
}
