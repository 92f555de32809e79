import { slokasaviaAPI } from '@/api';
import { Loader } from '@/components/overlays/Loader';
import type { ScreenProps } from '@/core/navigation/routes';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import { Unready } from '@/features/content/Unready';
import { useDayContent } from '@/features/content/useDayContent';

import { PicturePages } from './PicturePages';
import { Launched, TabbedActivity } from '../shared/activity/TabbedActivity';
import { useScreenView } from '../shared/activity/useScreenView';

type Props = ScreenProps<'TabStackShlokaDuzir'>;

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
  const { items, state } = content;
  useScreenView('shlokatab');
  useScreenView('saviatab');

  const pages = (tab: 'Shloka' | 'Duzir', picture: 'sloka_image' | 'duzir_image', link?: string | null) => {
    if (state === 'failed') return <Unready of={content} />;
    const pictures = items.flatMap((item) => item[picture] || []);
    return state === 'ready' && <PicturePages tab={tab} pictures={pictures} link={link} />;
  };

  return (
    <>
      <TabbedActivity
        navigation={navigation}
        launch={launch}
        entries={content.value?.data}
        canSwipe={false}
        onTab={() => state === 'failed' && void content.retry()}
        tabs={{
          Shloka: pages('Shloka', 'sloka_image', items[0]?.sloka_url),
          Duzir: pages('Duzir', 'duzir_image', items[0]?.duzir_url),
        }}
      />
      <Loader isLoading={state === 'loading'} />
    </>
  );
}
