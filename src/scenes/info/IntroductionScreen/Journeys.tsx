import type { ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { TabScreens } from '@/components/pages/TabScreens';
import { YogaCommunityStyle } from '@/theme/sheets/YogaCommunityStyle';

import { ImageJourney } from './ImageJourney';
import { VideoJourney } from './VideoJourney';

/** What the programme is, in films and in pictures. */
export const Journeys = ({ header }: { header: ReactNode }) => (
  <SafeAreaView style={YogaCommunityStyle.MainConatiner}>
    {header}
    <TabScreens
      canSwipe={false}
      pages={{ 'Video Journey': <VideoJourney />, 'Image Journey': <ImageJourney /> }}
    />
  </SafeAreaView>
);
