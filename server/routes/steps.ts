/*
 * Stores a user's walks and SOS numbers on the user object and sums up the steps of the current
 * week. Walks are kept newest first, and both the last walk and the pages of the report depend on
 * that order. Days are taken in the user's own time zone, so her week starts on her local Sunday.
 */
import { addDays, daysBetween } from '@/domain/day';
import { mostSosNumbers, type StepCounterInfo } from '@/domain/walk';

import { done, member, number, ok, refuse, text } from '../call';
import { newKey } from '../keys';
import { localDate, localTime } from '../time';

/**
 * The Z and getUTCDay belong together: they keep the weekday independent of the zone the server
 * runs in. Sunday is 0, which fits the order of dayNames.
 */
const weekdayOf = (day: string) => new Date(`${day}T00:00Z`).getUTCDay();
const dayNames = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

const info = member((user) => {
  const today = localDate(user.zone);
  // On a Wednesday, weekday 3, this goes back three days; on a Sunday it stays on today.
  const sunday = addDays(today, -weekdayOf(today));
  const totals = new Map<string, number>();
  for (const { created_at = '', steps } of user.walks) {
    const day = created_at.slice(0, 10);
    if (daysBetween(sunday, day) < 0) continue;
    const name = dayNames[weekdayOf(day)] ?? '';
    // Walks of 1200 and 800 steps on the same Monday end up as one Mon entry of 2000. Days without
    // a walk get no entry at all.
    totals.set(name, (totals.get(name) ?? 0) + Number(steps));
  }
  return ok({
    weekData: [...totals].map(([day_name, total_steps]) => ({ day_name, total_steps })),
    recommendation: {
      recommendation_step: '4000, in two or three easy walks',
      disclaimer: 'Walk only as far as you feel well, and ask your doctor if you are unsure.',
    },
    userLastStep: user.walks[0] ?? null,
    user_sos_number: user.sosNumbers,
  } satisfies StepCounterInfo);
});

export const stepRoutes = {
  step_counter_info_api: info,
  step_counter_info_api_v7: info,

  save_user_step_count_api: member((user, { body }) => {
    // Adding at the front matters: info takes walks[0] as the last walk.
    user.walks.unshift({
      step_counter_key: newKey('walk'),
      created_at: localTime(user.zone),
      times: text(body.times),
      steps: number(body.steps),
      kims: text(body.kims),
      calorie: number(body.calorie),
    });
    return done('Your walk is saved');
  }),

  step_counter_report_api: member((user, { body }) => {
    const from = number(body.offset);
    // A limit of 0 falls back to 10, so offset 20 then gives entries 20 to 29.
    return ok(user.walks.slice(from, from + (number(body.limit) || 10)));
  }),

  save_sos_number_api: member((user, { body }) => {
    const [country_code, mobile_number] = [text(body.country_code), text(body.mobile_number)];
    if (!country_code || !mobile_number) return refuse('Please enter a number with its country code');
    if (user.sosNumbers.length >= mostSosNumbers)
      return refuse(`You can keep ${mostSosNumbers} numbers at most`);
    // Code and number must both be equal; the same number under another country code is a separate
    // entry.
    if (
      user.sosNumbers.some((sos) => sos.country_code === country_code && sos.mobile_number === mobile_number)
    ) {
      return refuse('This number is on your list already');
    }
    user.sosNumbers.push({ sos_key: newKey('sos'), country_code, mobile_number });
    return done('The number is saved');
  }),

  delete_sos_number_api: member((user, { rest }) => {
    const at = user.sosNumbers.findIndex(({ sos_key }) => sos_key === rest[0]);
    // Without this check, splice with -1 would remove the last number on the list.
    if (at < 0) return refuse('This number is no longer on your list');
    user.sosNumbers.splice(at, 1);
    return done('The number is removed');
  }),

  // No text message leaves the local server.
  send_sos_messages_api: member((user, { body }) => {
    if (user.sosNumbers.length === 0) return refuse('Please add an SOS number first');
    return text(body.location_link) ? done('Your SOS is sent') : refuse('Your position is missing');
  }),
};
