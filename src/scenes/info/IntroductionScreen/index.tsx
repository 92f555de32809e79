import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { TabScreens } from '@/components/pages/TabScreens';
import type { ScreenProps } from '@/core/navigation/routes';
import { YogaCommunityStyle } from '@/theme/sheets/YogaCommunityStyle';

import { ImageJourney } from './ImageJourney';
import { VideoJourney } from './VideoJourney';

/** What the programme is, in films and in pictures. */
export default function IntroductionScreen({ navigation }: ScreenProps<'IntroductionScreen'>) {
  return (
    <SafeAreaView style={YogaCommunityStyle.MainConatiner}>
      <ToolBarNew titleName="What is Dodador?" onLeftImagePress={() => navigation.goBack()} />
      <TabScreens
        canSwipe={false}
        pages={{ 'Video Journey': <VideoJourney />, 'Image Journey': <ImageJourney /> }}
      />
    </SafeAreaView>
  );
}
