import { addDays, daysBetween } from '@/domain/day';
import type { StepCounterInfo } from '@/domain/walk';

import { done, member, number, ok, text } from '../call';
import { newKey } from '../keys';
import { localDate, localTime } from '../time';

const weekdayOf = (day: string) => new Date(`${day}T00:00Z`).getUTCDay();
const dayNames = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

export const stepRoutes = {
  step_counter_info_api: member((user) => {
    const today = localDate(user.zone);
    const sunday = addDays(today, -weekdayOf(today));
    const totals = new Map<string, number>();
    for (const { created_at = '', steps } of user.walks) {
      const day = created_at.slice(0, 10);
      if (daysBetween(sunday, day) < 0) continue;
      const name = dayNames[weekdayOf(day)] ?? '';
      totals.set(name, (totals.get(name) ?? 0) + Number(steps));
    }
    return ok({
      weekData: [...totals].map(([day_name, total_steps]) => ({ day_name, total_steps })),
      recommendation: {
        recommendation_step: '4000, in two or three easy walks',
        disclaimer: 'Walk only as far as you feel well, and ask your doctor if you are unsure.',
      },
      userLastStep: user.walks[0] ?? null,
    } satisfies StepCounterInfo);
  }),

  save_user_step_count_api: member((user, { body }) => {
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
    return ok(user.walks.slice(from, from + (number(body.limit) || 10)));
  }),
};
