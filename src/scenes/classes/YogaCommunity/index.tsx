/*
 * Shows the questions to the yoga teachers in two tabs, those of others and her own, under a
 * header that depends on whether she is a guest. Both tabs use the same list, and `owned` alone
 * tells it which questions to show.
 */
import { SafeAreaView } from 'react-native-safe-area-context';

import { TabScreens } from '@/components/pages/TabScreens';
import { useIsGuest } from '@/core/session/useIsGuest';
import { QuestionList } from '@/features/community/QuestionList';
import { YogaCommunityStyle as sheet } from '@/theme/sheets/YogaCommunityStyle';

import { BatchHeader } from '../shared/BatchHeader';
import { whiteTabs } from '../shared/tabLooks';

/** What members have asked the yoga teachers. */
export default function YogaCommunity() {
  // Only a plain true makes her a guest for the header; any other value, such as one not yet
  // known, counts as a member.
  const isGuest = useIsGuest();
  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={sheet.MainConatiner}>
      <BatchHeader title="Community" isGuest={isGuest === true} />
      <TabScreens
        look={whiteTabs}
        pages={{ 'Asked By Other': <QuestionList owned={false} />, 'Asked By Me': <QuestionList owned /> }}
      />
    </SafeAreaView>
  );
}
