import { ToolBarNew } from '@/components/bars/ToolBarNew';

import { CategoriesPage } from './CategoriesPage';

interface Props {
  navigation: { navigate(route: string, params?: object): void; goBack(): void };
}

export default function CommunityHome({ navigation }: Props) {
  const toolbar = <ToolBarNew titleName="Dodador Community" onLeftImagePress={navigation.goBack} />;
  return <CategoriesPage header={toolbar} navigation={navigation} opensPressedPost />;
}
