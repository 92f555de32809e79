/*
 * Keeps the glasses a user has drunk as a list on the user object, newest first, and serves that
 * list in pages. It also picks a tip that changes with the day of the month in her time zone.
 */
import type { WaterInfo } from '@/domain/water';

import { done, member, number, ok, refuse, text } from '../call';
import { turn } from '../content/words';
import { newKey } from '../keys';
import { localDate, localTime } from '../time';

const TIPS: [tips: string, suggestion_text: string][] = [
  [
    'A slice of lemon or a few mint leaves make plain water a treat.',
    'A glass after waking up wakes the body too',
  ],
  ['Coconut water and buttermilk count as well.', 'Small sips through the day do more than much at once'],
  ['Keep a bottle where you sit: what you see, you drink.', 'Your baby swims in fresh water thanks to you'],
];

export const waterRoutes = {
  save_water_count_api: member((user, { body }) => {
    const water_ml = number(body.water_ml);
    if (water_ml <= 0) return refuse('Please enter how much you drank');
    // The front of the array is the newest glass, which the report relies on. The drinking time is
    // taken from the client, while created_at is the moment of saving.
    user.water.unshift({
      water_counter_key: newKey('water'),
      water_ml,
      water_drink_time: text(body.water_drink_time),
      created_at: localTime(user.zone),
    });
    return done('Your glass is saved');
  }),

  water_count_report_api: member((user, { body }) => {
    const from = number(body.offset);
    // An offset beyond the end gives an empty page, not a refusal.
    return ok(user.water.slice(from, from + (number(body.limit) || 10)));
  }),

  water_counter_info_api: member((user) => {
    // From position 8 on, the date text holds the day of the month: on the 14th the number is 14,
    // and the tip stays the same all day.
    const [tips, suggestion_text] = turn(TIPS, Number(localDate(user.zone).slice(8)));
    return ok({ waterCounterTips: { tips, suggestion_text } } satisfies WaterInfo);
  }),

  delete_water_count_api: member((user, { rest }) => {
    const at = user.water.findIndex(({ water_counter_key }) => water_counter_key === rest[0]);
    // An index of -1 must not reach splice, which would then delete the oldest glass.
    if (at < 0) return refuse('This glass no longer exists');
    user.water.splice(at, 1);
    return done('The glass is removed');
  }),
};
