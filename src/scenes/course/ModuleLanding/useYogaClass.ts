import { useGlobal } from '@/core/globalState';
import { dayOff, findLive, findNext, yogaClasses, yogaGroups } from '@/domain/liveClasses';
import { useNow } from '@/lib/useNow';

/** The group yoga classes at this moment: only the first class of each day can be joined from here. */
export function useYogaClass() {
  const groups = yogaGroups(useGlobal('responseOfSchduledAPI')?.responseOfSchduledAPI.data);
  const now = useNow(15_000);
  const firstOfDays = groups.map((group) => ({ ...group, yogaList: group.yogaList?.slice(0, 1) }));
  return {
    live: findLive('yoga', yogaClasses(firstOfDays), now, { heldOnly: true }),
    next: findNext('yoga', yogaClasses(groups.slice(0, 1)), now),
    dayOff: dayOff(yogaClasses(groups), now),
  };
}
