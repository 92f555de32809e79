import { slokasaviaAPI } from '@/api';
import { Loader } from '@/components/overlays/Loader';
import type { ScreenProps } from '@/core/navigation/routes';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import NoData from '@/features/content/NoData';
import { useDayContent } from '@/features/content/useDayContent';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';

import { PicturePages } from './PicturePages';
import { Launched, TabbedActivity } from '../shared/activity/TabbedActivity';

type Props = ScreenProps<'TabStackShlokaDuzir'>;

const isText = (address: unknown): address is string => typeof address === 'string' && address !== '';

export default function TabStackShlokaDuzir({ navigation, route }: Props) {
  return (
    <Launched navigation={navigation} route={route}>
      {(launch) => <ShlokaDuzir navigation={navigation} launch={launch} />}
    </Launched>
  );
}

/** The day's shloka, and how to live it with the baby. */
function ShlokaDuzir({ navigation, launch }: { launch: ModuleLaunchParams } & Pick<Props, 'navigation'>) {
  const { answer, items, isLoading, hasFailed, load } = useDayContent(launch, slokasaviaAPI);
  const loadMissing = () => void (answer || load());
  useReloadOnFocus(loadMissing);

  const pages = (tab: 'Shloka' | 'Duzir', picture: 'sloka_image' | 'duzir_image', link?: string | null) => {
    if (hasFailed) {
      return <NoData statusCode={0} currentDay={launch.current_day} segment="shloka_screen" />;
    }
    const pictures = items.map((item) => item[picture]).filter(isText);
    return answer && <PicturePages tab={tab} pictures={pictures} link={link} />;
  };

  return (
    <>
      <TabbedActivity
        navigation={navigation}
        launch={launch}
        entries={answer?.data}
        canSwipe={false}
        onTab={loadMissing}
        tabs={{
          Shloka: pages('Shloka', 'sloka_image', items[0]?.sloka_url),
          Duzir: pages('Duzir', 'duzir_image', items[0]?.duzir_url),
        }}
      />
      <Loader isLoading={isLoading} />
    </>
  );
}
