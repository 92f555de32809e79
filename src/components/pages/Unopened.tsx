import { SafeAreaView } from 'react-native-safe-area-context';

import { useSpoken } from '@/platform/spoken';
import { AppColors } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { ToolBarNew } from '../bars/ToolBarNew';
import { Text } from '../Text';

/** Stands in place of a screen that was opened without what it is about; it offers the way back. */
export function Unopened({ onBack }: { onBack(): void }) {
  const spoken = useSpoken();
  return (
    <SafeAreaView edges={['top']} style={{ flex: 1, backgroundColor: AppColors.white_pure }}>
      <ToolBarNew onLeftImagePress={() => onBack()} />
      <Text style={[HomeStyle.chatDescription, { marginTop: 40 }]}>
        {spoken('This page could not be opened.')}
      </Text>
    </SafeAreaView>
  );
}
