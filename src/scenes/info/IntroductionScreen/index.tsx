/*
 * Puts the journeys under a toolbar with a fixed title, whose left image leads back to the
 * previous screen.
 */
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import type { ScreenProps } from '@/core/navigation/routes';

import { Journeys } from './Journeys';

export default function IntroductionScreen({ navigation }: ScreenProps<'IntroductionScreen'>) {
  return (
    <Journeys
      header={<ToolBarNew titleName="What is Dodador?" onLeftImagePress={() => navigation.goBack()} />}
    />
  );
}
