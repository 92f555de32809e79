import { SafeAreaView } from 'react-native-safe-area-context';

import { useSpoken } from '@/platform/spoken';
import { AppColors } from '@/theme';

import { Vacant } from './Vacant';
import { ToolBarNew } from '../bars/ToolBarNew';

/** Stands in place of a screen that was opened without what it is about; it offers the way back. */
export function Unopened({ title, onBack }: { title?: string; onBack(): void }) {
  const spoken = useSpoken();
  return (
    <SafeAreaView edges={['top']} style={{ flex: 1, backgroundColor: AppColors.white_pure }}>
      <ToolBarNew titleName={title} onLeftImagePress={() => onBack()} />
      <Vacant text={spoken('This page could not be opened.')} />
    </SafeAreaView>
  );
}
