import type { ShownCategory } from '@/core/navigation/params';

/** What the tabs show: a category, or all. */
export type Shown = ShownCategory;

export const ALL: Shown = { category_key: 'all', category_name: 'All' };

/** Here members ask the yoga teachers; there are no posts. */
export const isForYoga = ({ alias }: Shown) => alias === 'live-yoga-class';

export const isAll = ({ category_key }: Shown) => category_key === ALL.category_key;
