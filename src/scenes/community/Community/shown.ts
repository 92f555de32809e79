import type { CommunityCategory } from '@/domain/records/content';

/** What the tabs show: a category, or all. */
export type Shown = Pick<CommunityCategory, 'category_key' | 'category_name' | 'alias' | 'safety_note'>;

export const ALL: Shown = { category_key: 'all', category_name: 'All' };

/** Here members ask the yoga teachers; there are no posts. */
export const isForYoga = ({ alias }: Shown) => alias === 'live-yoga-class';
