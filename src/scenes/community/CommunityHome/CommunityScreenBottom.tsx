/*
 * Gives CategoriesPage the dashboard's header and leaves opensPressedPost unset, so a stored
 * notification key is neither read nor cleared from here.
 */
import type { ScreenProps } from '@/core/navigation/routes';
import { TopNavigationNew } from '@/features/header/TopNavigationNew';

import { CategoriesPage } from './CategoriesPage';

/** The community's entrance under the dashboard's own header. */
export default function CommunityScreenBottom({ navigation }: ScreenProps<'CommunityScreenBottom'>) {
  return <CategoriesPage header={<TopNavigationNew navigation={navigation} />} navigation={navigation} />;
}
