/*
 * Turns her details and today's counters into the cards that the tool tiles draw. The counters are
 * read from the phone as text by readCounters, and toolCards parses them, so a missing or
 * unreadable count becomes 0 there. Every card carries its own destination with the params that
 * screen gets, and a tile needs nothing more to open it.
 */
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

import type { Destination } from '@/core/navigation/routes';
import { showDay } from '@/domain/day';
import type { Token } from '@/domain/records/token';
import type { UserInfo } from '@/domain/records/user';
import { kept } from '@/lib/kept';

import { BABY_BUMP, BABY_SIZE, OM, PREGNANCY_DAY, STEP, WATER_DROP } from './images';
import { ToolKeys } from './toolStore';

/** What the tools have counted today, as they keep it on the phone. */
export interface Counters {
  /**
   * All three are kept as text, and an empty string means that nothing has been stored.
   */
  steps: string;
  glassCompleted: string;
  targetWater: string;
}

export async function readCounters(): Promise<Counters> {
  // The results are matched by position, so the order of the keys must stay that of the names on
  // the left.
  const [steps = '', glassCompleted = '', targetWater = ''] = await Promise.all(
    [ToolKeys.STEP_COMPLETED, ToolKeys.WATER_TARGET_COMPLETED, ToolKeys.WATER_TARGET].map(kept),
  );
  return { steps, glassCompleted, targetWater };
}

/**
 * The four short texts fill the corners of the tile, first the left pair and then the right one.
 */
export interface ToolCard {
  /** The same as in the table of tools. */
  id: number;
  cate_image: ComponentType<SvgProps>;
  cate_name: string;
  u_left_one: string;
  /**
   * Leaving this out makes the tile show u_left_one alone in the middle and ignore the right pair,
   * as the photo and chanting cards do.
   */
  u_left_two?: string;
  u_right_one?: string;
  u_right_two?: string;
  opens: Destination;
}

/**
 * Divides a step count into kilometres: 5000 steps give 5000 / 1312.3359 = 3.81 km.
 */
const STEPS_PER_KM = 1312.3359;

/** "1.00 km" */
export const distanceOf = (steps: number) => `${(steps / STEPS_PER_KM).toFixed(2)} km`;

/** The tools that have a card, each with what it has to tell today. */
export function toolCards(user: UserInfo, counters: Counters, token?: Token): ToolCard[] {
  const { user_key, user_lang, current_day, current_week, babyInfo: baby } = user;
  // A missing day gives NaN, which is falsy like 0, so both texts of the first card show a dash.
  // Day 100 leaves 280 - 100 = 180 days to go, and from day 280 on the count stays at 0.
  const day = Number(current_day);
  // The fallback also catches NaN from text that is no number, which would otherwise show up in
  // the card and in the distance.
  const steps = Number(counters.steps) || 0;
  const drunk = Number(counters.glassCompleted) || 0;
  // The ids tie each card to the table of tools, from which the tile takes its colour, so they
  // must change together. The baby's measures fall back to zero values when babyInfo or a field in
  // it is missing or empty.
  return [
    {
      id: 1,
      cate_image: PREGNANCY_DAY,
      cate_name: 'pregnancy day',
      u_left_one: `${day || '–'} day`,
      u_left_two: 'todays',
      u_right_one: `${day ? Math.max(280 - day, 0) : '–'} days`,
      u_right_two: 'to go',
      opens: ['PregnancyDay', { user_key, current_day, user_lang }],
    },
    {
      id: 2,
      cate_image: BABY_SIZE,
      cate_name: 'baby-size',
      u_left_one: 'length',
      u_left_two: baby?.baby_height || '0 cm',
      u_right_one: 'weight',
      u_right_two: baby?.baby_weight || '0 g',
      opens: [
        'BabySize',
        {
          user_key,
          current_week,
          current_day,
          user_lang,
          lmp_label: showDay(user.lmp_date, 'DD-MM-YYYY'),
        },
      ],
    },
    {
      id: 3,
      cate_image: STEP,
      cate_name: 'step',
      u_left_one: 'step',
      u_left_two: String(steps),
      u_right_one: 'distance',
      u_right_two: distanceOf(steps),
      opens: ['Stepcounter', { token }],
    },
    {
      id: 4,
      cate_image: WATER_DROP,
      cate_name: 'water',
      u_left_one: 'you drink',
      u_left_two: `${drunk} glass`,
      u_right_one: 'remain',
      u_right_two: `${(Number(counters.targetWater) || 0) - drunk} glass`,
      opens: ['WaterCalculator'],
    },
    {
      id: 5,
      cate_image: BABY_BUMP,
      cate_name: 'baby bump',
      u_left_one: 'take photo',
      opens: ['PhotoMemory'],
    },
    {
      id: 6,
      cate_image: OM,
      cate_name: 'om chanter',
      u_left_one: 'daily guided',
      opens: ['AumChanting', { user_lang }],
    },
  ];
}
