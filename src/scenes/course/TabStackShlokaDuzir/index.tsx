/*
 * Opens the day's shloka activity with its two tabs. Launched supplies the launch parameters, and
 * one load above the tabs then feeds both, so a change of tab asks again only after a failure.
 */
import { slokasaviaAPI } from '@/api';
import { Loader } from '@/components/overlays/Loader';
import type { ScreenProps } from '@/core/navigation/routes';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import { useDayContent } from '@/features/content/useDayContent';

import { DuzirScreen, ShlokaScreen } from './tabs';
import { Launched, TabbedActivity } from '../shared/activity/TabbedActivity';

type Props = ScreenProps<'TabStackShlokaDuzir'>;

/**
 * The load needs launch, which exists only inside the function given to Launched. A hook can't be
 * called in that function, hence the separate component.
 */
export default function TabStackShlokaDuzir({ navigation, route }: Props) {
  return (
    <Launched navigation={navigation} route={route}>
      {(launch) => <ShlokaDuzir navigation={navigation} launch={launch} />}
    </Launched>
  );
}

/** The day's shloka, and how to live it with the baby. */
function ShlokaDuzir({ navigation, launch }: { launch: ModuleLaunchParams } & Pick<Props, 'navigation'>) {
  const content = useDayContent(launch, slokasaviaAPI);

  // The Loader stands outside the tabs, whose own pages draw nothing while the content is loading.
  return (
    <>
      <TabbedActivity
        navigation={navigation}
        launch={launch}
        content={content}
        canSwipe={false}
        onTab={() => content.state === 'failed' && void content.retry()}
        tabs={{
          Shloka: <ShlokaScreen content={content} />,
          Duzir: <DuzirScreen content={content} />,
        }}
      />
      <Loader isLoading={content.state === 'loading'} />
    </>
  );
}
