import { SafeAreaView } from 'react-native-safe-area-context';

import { BatchHeader } from '../shared/BatchHeader';
import { QuestionList } from '@/features/community/QuestionList';
import { useClassUser } from '../shared/useClassUser';
import { TabScreens } from '@/components/pages/TabScreens';
import { YogaCommunityStyle as sheet } from '@/theme/sheets/YogaCommunityStyle';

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
