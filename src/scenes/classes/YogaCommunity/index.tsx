import { SafeAreaView } from 'react-native-safe-area-context';

import { TabScreens } from '@/components/pages/TabScreens';
import { QuestionList } from '@/features/community/QuestionList';
import { YogaCommunityStyle as sheet } from '@/theme/sheets/YogaCommunityStyle';

import { BatchHeader } from '../shared/BatchHeader';
import { useClassUser } from '../shared/useClassUser';

/** What members have asked the yoga teachers. */
export default function YogaCommunity() {
  const user = useClassUser('yoga');
  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={sheet.MainConatiner}>
      <BatchHeader title="Community" isGuest={user?.isGuest} />
      <TabScreens
        pages={{ 'Asked By Other': <QuestionList owned={false} />, 'Asked By Me': <QuestionList owned /> }}
      />
    </SafeAreaView>
  );
}
