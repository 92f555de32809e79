import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { TabScreens } from '@/components/pages/TabScreens';
import { EventBus } from '@/core/events';
import { AppKeys } from '@/domain/appKeys';
import { QuestionList } from '@/features/community/QuestionList';
import { AppColors } from '@/theme';
import { YogaCommunityStyle as sheet } from '@/theme/sheets/YogaCommunityStyle';

/** The questions to the yoga teachers beside a blank third tab. No navigator holds it. */
export default function TabStackYogaCommunity() {
  const navigation = useNavigation();
  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={sheet.MainConatiner}>
      <ToolBarNew titleName="Community" onLeftImagePress={navigation.goBack} />
      <TabScreens
        pages={{
          'Asked By Other': <QuestionList owned={false} hasLabelByName />,
          'Asked By Me': <QuestionList owned hasLabelByName />,
          'Live Yoga': <LiveYogaCommunity />,
        }}
      />
    </SafeAreaView>
  );
}

/** Shows nothing; each time it comes to the front, a recording that plays is closed. */
function LiveYogaCommunity() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) EventBus.emit(AppKeys.STOP_VIDEO, { isStop: 'yes' });
  }, [isFocused]);
  return <View style={styles.blank} />;
}

const styles = StyleSheet.create({ blank: { flex: 1, backgroundColor: AppColors.white_pure } });
