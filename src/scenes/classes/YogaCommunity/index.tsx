import { SafeAreaView } from 'react-native-safe-area-context';

import { BatchHeader } from '@/components/classes/BatchHeader';
import { QuestionList } from '@/components/classes/QuestionList';
import { useClassUser } from '@/components/classes/useClassUser';
import { TabScreens } from '@/components/TabScreens';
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
