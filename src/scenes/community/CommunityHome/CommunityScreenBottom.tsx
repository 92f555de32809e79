import { TopNavigationNew } from '@/features/header/TopNavigationNew';

import { CategoriesPage } from './CategoriesPage';

interface Props {
  navigation: { navigate(route: string, params?: object): void };
}

/** The community's entrance under the dashboard's own header. */
export default function CommunityScreenBottom({ navigation }: Props) {
  return <CategoriesPage header={<TopNavigationNew navigation={navigation} />} navigation={navigation} />;
}
