/*
 * Draws the day's meals as a list of food cards with the advice around them. The cards come from
 * the surrounding activity, while the loading state and the retry come from the plan in the props,
 * so both must stand for the same content, as they do under DietActivity.
 */
import type { DietPlanSection } from '@/domain/records/content';
import { osName } from '@/platform/device';
import { scale } from '@/theme';

import { Advice, PlainAdvice } from './Advice';
import { CardList } from './CardList';
import { FoodCard } from './FoodCard';
import type { Coloured } from './palette';
import { TabPage } from './TabPage';
import type { DietTabProps } from './tabs';
import { useTab } from './useTab';
import { useActivity } from '../activity/ActivityProvider';
import { ResponseArea } from '../activity/ResponseArea';

/** What to eat today, meal by meal. */
export function DietPlan({ plan, isPlain }: DietTabProps) {
  const { entries } = useActivity<Coloured<DietPlanSection>>();
  // Both hooks must stay above the early return further down, since React needs the same hooks in
  // the same order on every render.
  const isBusy = useTab('dietplantab', isPlain, plan.retry);
  // On the plain page the advice sits inside the white box, under the last card. Otherwise the
  // response area and the advice lie on the page, outside the box.
  const around = isPlain
    ? { foot: <PlainAdvice /> }
    : { above: <ResponseArea style={response} />, below: <Advice /> };

  // Used only for the early return: TabPage gets isBusy and the plan separately and is told
  // nothing of this sum.
  const isWaiting = isBusy || plan.state === 'loading';
  // An iPhone shows no overlay while the plan comes.
  if (isWaiting && !isPlain && osName === 'ios') return null;
  return (
    <TabPage isBusy={isBusy} content={plan} hasDoneBar={isPlain}>
      <CardList
        {...around}
        items={entries}
        hasDoneBar={isPlain}
        card={(section) => <FoodCard section={section} foods={section.dietList} isPlain={isPlain} />}
      />
    </TabPage>
  );
}

const response = { marginHorizontal: '5%', marginBottom: scale(14) } as const;
