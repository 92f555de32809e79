import type { CommunityCategory } from '@/domain/records/content';

const key = 'afd28e1a-ff80-4310-84de-13eb4ae3ae80';
const alias = 'lumeni-moms-club';

/** The club among the community's categories; a key counts more than an alias, an alias more than a title. */
export function findClub(all: CommunityCategory[] = []): CommunityCategory | undefined {
  return (
    all.find((category) => category.category_key === key) ??
    all.find((category) => category.alias === alias) ??
    all.find((category) => category.title?.toLowerCase().includes('lumeni'))
  );
}
