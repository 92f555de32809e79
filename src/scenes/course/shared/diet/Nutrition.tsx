/*
 * Loads the nutrition list by itself and shows it as food cards. A second activity provider inside
 * the tab covers the diet's one, so the entries and likes below it belong to the nutrition
 * content. The list is a component of its own for that reason: it has to call useActivity beneath
 * the inner provider.
 */
import { nutritionAPI, plannerNutritionAPI } from '@/api';
import type { DietPlanSection } from '@/domain/records/content';

import { CardList } from './CardList';
import { FoodCard } from './FoodCard';
import type { Coloured } from './palette';
import { TabPage } from './TabPage';
import type { DietTabProps } from './tabs';
import { useCards } from './useCards';
import { useTab } from './useTab';
import { ActivityProvider, useActivity } from '../activity/ActivityProvider';

/** What her body needs, and which foods have it. */
export function Nutrition({ plan, isPlain }: DietTabProps) {
  // Read above the inner provider, so this launch comes from the diet's activity and is passed on
  // unchanged.
  const { launch } = useActivity();
  const nutrition = useCards(launch, launch.user_type === 'planner' ? plannerNutritionAPI : nutritionAPI);
  // On the plain page a retry loads the diet plan again as well. That call isn't waited for; only
  // the promise of the nutrition list goes back to useTab.
  const isBusy = useTab('nutritiontab', isPlain, () => {
    if (isPlain) void plan.retry();
    return nutrition.retry();
  });

  return (
    <TabPage isBusy={isBusy} content={nutrition} hasDoneBar={isPlain}>
      <ActivityProvider launch={launch} content={nutrition} type="nutrition">
        <Sections isPlain={isPlain} />
      </ActivityProvider>
    </TabPage>
  );
}

function Sections({ isPlain }: { isPlain: boolean }) {
  const { entries } = useActivity<Coloured<DietPlanSection>>();
  return (
    <CardList
      items={entries}
      hasDoneBar={isPlain}
      card={(section) => <FoodCard section={section} foods={section.nutritionList} isPlain={isPlain} />}
    />
  );
}
