import { storeTogether } from '@/platform/localStore';
import { LocalStore } from '@/platform/stores';

/** A planner's goals lie beside those of a pregnancy. */
const keysFor = (userType: string | undefined) => {
  const end = userType === 'planner' ? '_planner' : '';
  return { ids: `@onboarding_selected_ids${end}`, tags: `@onboarding_goal_tags${end}` };
};

export interface StoredGoal {
  id: string;
  goal_tag: string;
}

export const storeGoals = (userType: string | undefined, goals: StoredGoal[]): Promise<void> => {
  const keys = keysFor(userType);
  return storeTogether({
    [keys.ids]: JSON.stringify(goals.map(({ id }) => id)),
    [keys.tags]: JSON.stringify(goals.map(({ goal_tag }) => goal_tag)),
  });
};

/** The ids of her stored goals; none where there is nothing that can be read. */
export async function storedGoalIds(userType: string | undefined): Promise<string[]> {
  try {
    const ids: unknown = JSON.parse(await LocalStore.get(keysFor(userType).ids));
    return Array.isArray(ids) ? ids.map(String) : [];
  } catch {
    return [];
  }
}
