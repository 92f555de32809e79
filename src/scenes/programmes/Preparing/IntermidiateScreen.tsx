/*
 * Ties the waiting page to the saving of her wishes: the heading plays at once, the lines only
 * after saving is 'done', and the dashboard follows the last line.
 */
import { useEffect } from 'react';

import { goToDashboardDrawer, leave } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { wishes } from '@/features/programme/qualities/wishes';
import { useLive } from '@/lib/liveValue';
import { getString } from '@/texts/preparing';

import { PreparingPage } from './PreparingPage';

/** After she has wished for qualities: what her course brings, then the dashboard. */
export default function IntermidiateScreen({ navigation, route }: ScreenProps<'IntermidiateScreen'>) {
  const user_lang = route.params?.user_lang;
  const { saving } = useLive(wishes);
  // After a failure the lines would stay held and onFinish would not come, so this effect is the
  // way off the page.
  useEffect(() => {
    if (saving === 'failed') leave(navigation, route);
  }, [saving, navigation, route]);

  return (
    <PreparingPage
      headingText={getString(user_lang, 'course_heading')}
      content={getString(user_lang, 'course_lines')}
      headingDuration={1500}
      pause={1000}
      isHeld={saving !== 'done'}
      onFinish={() => goToDashboardDrawer(navigation, { redirectionFrom: 'quality_selection' })}
    />
  );
}
