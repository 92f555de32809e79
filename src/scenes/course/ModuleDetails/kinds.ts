import type { ComponentType } from 'react';

import {
  activityAPILocal,
  activityExplorerListAPI,
  biographyAPILocal,
  biographyExplorerListAPI,
  coupleActivityAPI,
  coupleActivityExplorerAPI,
  paryerExplorerListAPI,
  prayerAPILocal,
  readingAPI,
  readingExplorerAPI,
  storyExplorerListAPI,
  storyPaidAPILocal,
  userHabitImprovmentData,
  veduvasatsangAPILocal,
  veduvasatsangExplorerListAPI,
} from '@/api';
import type { DetailsParams } from '@/core/navigation/params';
import { activityAt, type CodeOn } from '@/domain/activities';
import type { ActivityDetailItem } from '@/domain/records/content';
import type { AskContent } from '@/features/content/useDayContent';
import { AppColors } from '@/theme';

import { ActionRow, HabitRow, RecipeRow } from './ActionRow';
import type { Besides, PartProps } from './part';
import { PracticeRow } from './PracticeRow';
import { ReferenceVideos } from './ReferenceVideos';
import { SubmitActivity } from './SubmitActivity';

/** What the screen is opened with. Pieces and recipes come whole from the list in which she tapped them. */
export type Launch = DetailsParams;

/** What a kind of activity has of its own; all else is the same on every page. */
export interface Kind {
  ask(launch: Launch): AskContent<ActivityDetailItem, Besides>;
  /** Shows the item that another screen hands over: without tips, other days and "done". */
  isGiven?: boolean;
  /** Lists its other days. */
  days?: typeof storyExplorerListAPI;
  /** Its name in the analytics. */
  page?: string;
  /** Of the first word of each line. */
  firstWord: string;
  isHtml?: boolean;
  Actions: ComponentType<PartProps>;
  /** Offers to invite her partner. */
  isForTwo?: boolean;
  /** After the text. */
  Below?: ComponentType<PartProps>;
}

const lively = { firstWord: AppColors.THEME_PINK, Actions: ActionRow };
const quiet = { firstWord: AppColors.LIGHT_GRAY, Actions: ActionRow };

const given = {
  ...lively,
  isGiven: true,
  ask:
    ({ itemData }: Launch) =>
    async () => ({ status: 200, data: itemData ? [itemData] : [] }),
};
const practice = { ...given, ...quiet, Actions: PracticeRow };
const recipe = { ...given, isHtml: true, Actions: RecipeRow };

/** Also of the activities whose pieces and recipes open here. */
const kinds: Record<CodeOn<'ModuleDetailsScreenOuter' | 'ModuleLandingScreen' | 'DietHome'>, Kind> = {
  story: { ...lively, ask: () => storyPaidAPILocal, days: storyExplorerListAPI, page: 'story_activity' },
  activity: {
    ...quiet,
    ask: () => activityAPILocal,
    days: activityExplorerListAPI,
    page: 'activity_module',
    Below: SubmitActivity,
  },
  biography: {
    ...lively,
    ask: () => biographyAPILocal,
    days: biographyExplorerListAPI,
    page: 'biography_activity',
  },
  prayer: { ...quiet, ask: () => prayerAPILocal, days: paryerExplorerListAPI, page: 'prayer_activity' },
  veduva_satsang: {
    ...lively,
    ask: () => veduvasatsangAPILocal,
    days: veduvasatsangExplorerListAPI,
    page: 'veduvasatsang_activity',
  },
  couple_activity: {
    ...quiet,
    ask: () => coupleActivityAPI,
    days: coupleActivityExplorerAPI,
    page: 'couple_activity',
    isForTwo: true,
  },
  reading: { ...lively, ask: () => readingAPI, days: readingExplorerAPI, page: 'reading_activity' },
  habit: {
    ...lively,
    ask: (launch) => (user, day, module, token) =>
      userHabitImprovmentData(user, day, module, token, launch.habit_day || 1),
    page: 'habit_improvment',
    Actions: HabitRow,
  },

  veduva_samvad: given,
  guided_meditation: given,
  yoga: practice,
  yoga_planner: practice,
  diet: { ...recipe, Below: ReferenceVideos },
  diet_planner: recipe,
};

export const kindOf = ({ user_type, screenPosition }: Launch): Kind =>
  kinds[activityAt(user_type, screenPosition)?.code as keyof typeof kinds];
