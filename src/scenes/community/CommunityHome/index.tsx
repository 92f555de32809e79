/*
 * Shows the categories under a toolbar with a way back and sets opensPressedPost, so this entrance
 * follows a pressed notification to its category.
 */
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import type { ScreenProps } from '@/core/navigation/routes';

import { CategoriesPage } from './CategoriesPage';

export default function CommunityHome({ navigation }: ScreenProps<'CommunityHome'>) {
  const toolbar = <ToolBarNew titleName="Dodador Community" onLeftImagePress={navigation.goBack} />;
  return <CategoriesPage header={toolbar} navigation={navigation} opensPressedPost />;
}
