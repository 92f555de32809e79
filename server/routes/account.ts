/*
 * Answers the routes of a user's account: profile, course, wished qualities, passwords and
 * leaving. Handlers wrapped in `member` receive the user and the call, change the user in place
 * and answer through `ok`, `done` or `refuse`. Several of them share the state of the course,
 * which is a type, an LMP date, a planner's start and a pause for each type. `accountRoutes` ties
 * them to their route names.
 */
import { addDays, daysBetween } from '@/domain/day';
import { asLanguage } from '@/domain/language';
import { courseLength, type Status } from '@/domain/pregnancy';
import type { BabyQualityCategory } from '@/domain/records/content';

import { page } from '../addresses';
import { done, member, number, ok, refuse, text } from '../call';
import { QUALITIES } from '../content/programme';
import { read } from '../content/words';
import { infoOf } from '../info';
import { asZone, localDate } from '../time';
import { type User } from '../user';
import { workshopLanguage } from './classes';

/**
 * The zone is taken over before the user goes to `infoOf`, so the answer can already use it. When
 * `asZone` finds none, the old one stays.
 */
const userinfo = member((user, call) => {
  const { world, body } = call;
  user.zone = asZone(body.user_timezones) ?? user.zone;
  // A code only sets the mark; a later call without one doesn't take it away.
  if (text(body.ref_code)) user.hasAgent = true;
  const wanted = Array.isArray(body.response_request) ? body.response_request.map(text) : [];
  return ok(infoOf(world, user, wanted, workshopLanguage(user, call)));
});

/**
 * Blank fields keep what is stored, so a form may send only what changed. The health declaration
 * can be given here but not taken back.
 */
const updateprofile = member((user, { body }) => {
  user.name = text(body.full_name) || user.name;
  user.city = text(body.cityName) || user.city;
  if (text(body.is_declaration_accept) === '1') user.healthDeclared = true;
  return done('Your profile is saved');
});

// The course

const asCourse = (value: unknown): Status | null =>
  value === 'pregnant' || value === 'planner' ? value : null;

/**
 * Changes the type alone: LMP date, planner's start and pauses stay, so switching back finds them
 * as they were.
 */
function follow(user: User, course: Status | null) {
  if (!course) return refuse('Please choose pregnant or planning');
  user.type = course;
  return done('Your programme is changed');
}

const change_lmp_date_api = member((user, { body }) => {
  const lmp = text(body.lmp_date);
  const age = daysBetween(lmp, localDate(user.zone));
  // Negated as a whole, so a NaN age, which fails both comparisons, is refused too. Both ends of
  // the range are allowed.
  if (!(age >= 0 && age <= courseLength('pregnant'))) {
    return refuse('Please choose a date within the last 280 days');
  }
  // A date that comes with a sign-in, an upgrade or a resumed course says so, and leaves her the one change.
  const isChange = body.is_change_free_app_lmp === undefined && user.lmp !== lmp;
  // Sending the stored date again is no change, so it is neither refused here nor uses up the one
  // she has.
  if (isChange && user.lmpChanged) return refuse('You have already changed your LMP date once');
  user.lmpChanged ||= isChange;
  user.lmp = lmp;
  // The type sent wins, then the one she has, then `pregnant`.
  user.type = asCourse(body.user_type) ?? (user.type || 'pregnant');
  user.language = body.user_lang ? asLanguage(body.user_lang) : user.language;
  return done('Your LMP date is saved');
});

/** Pauses a running course and resumes a paused one where she left it. */
const pause_app_api = member((user) => {
  const course = user.type || 'pregnant';
  const today = localDate(user.zone);
  const since = user.pausedOn[course];
  // Pauses are kept by course, so one can rest while the other runs.
  if (!since) {
    user.pausedOn[course] = today;
    return done('Your course is paused');
  }
  // Three days of pause move the planner's start three days on, so they don't count. For a
  // pregnancy only the pause is lifted; the LMP date stays.
  if (course === 'planner') user.plannerSince = addDays(user.plannerSince, daysBetween(since, today));
  delete user.pausedOn[course];
  return done('Your course goes on');
});

const complete_app_api = member((user, { body }) => {
  const request = text(body.request_type);
  // Both requests return inside this block, so neither marks a course as completed.
  if (request === 'upgrade_pregnant' || request === 'planner_free') {
    user.lmp = text(body.lmp_date);
    if (request === 'upgrade_pregnant') user.type = 'pregnant';
    else user.plannerSince = localDate(user.zone);
    return done('Your programme is changed');
  }
  if (request === 'playstore_review' && !number(body.rating)) return refuse('Please choose your rating');
  user.completed.add(user.type || 'pregnant');
  const link = page('Tell other mothers about Tavomi');
  return { ...done('Thank you'), data: request === 'external_link' ? { external_reviewlink: link } : '' };
});

// Qualities wished for the baby

const desirebaby = member((user) =>
  ok(
    QUALITIES.map(({ id, area, name, qualities }): BabyQualityCategory => ({
      id,
      activity_id: id,
      category_name: area,
      name: read(name, user.language),
      gundetail: qualities.map((quality, i) => ({
        id: id * 10 + i,
        gun_name: read(quality, user.language),
      })),
    })),
    { desire_baby_activitys_guns: user.qualities },
  ),
);

/**
 * At least one quality is required, whereas the areas are stored as sent, even blank.
 */
const savedesirebaby = member((user, { body }) => {
  if (!text(body.desire_baby_activity_guns)) return refuse('Please choose at least one quality');
  user.qualityAreas = text(body.desire_baby_activity);
  user.qualities = text(body.desire_baby_activity_guns);
  return done('Your choice is saved');
});

// Leaving

const change_password_api = member((user, { body }) => {
  // An account without a password has no old one to compare, so this check is skipped.
  if (user.password && user.password !== text(body.old_password))
    return refuse('The old password is not right');
  if (!text(body.new_password) || text(body.new_password) !== text(body.confirm_password)) {
    return refuse('The new passwords are not the same');
  }
  user.password = text(body.new_password);
  return done('Your password is changed');
});

export const accountRoutes = {
  userinfo,
  updateprofile,
  changelanguage: member((user, { rest }) => {
    user.language = asLanguage(rest[0]);
    return done('Your language is changed');
  }),
  change_pregnancy_status: member((user, { body }) => follow(user, asCourse(body.user_type))),
  update_user_pregnancy_status: member((user, { rest }) => follow(user, asCourse(rest[0]))),
  change_lmp_date_api,
  pause_app_api,
  complete_app_api,
  desirebaby,
  savedesirebaby,
  review_api: member((_, { body }) =>
    number(body.rating) ? done('Thank you for your review') : refuse('Please choose your rating'),
  ),
  change_password_api,
  save_password_api: member((user, { body }) => {
    user.password = text(body.password) || text(body.new_password);
    return user.password ? done('Your password is saved') : refuse('Please choose a password');
  }),
  logoutapi: member((_, { world, token }) => {
    // Ends the session of this token alone; her other sessions go on.
    world.sessions.delete(token);
    return done('You are signed out');
  }),
  delete_user_profile: member((user, { world }) => {
    world.users.delete(user.key);
    // Sessions are found by user key, since one user can hold several tokens. A Map allows
    // deleting during its own loop.
    for (const [token, { userKey }] of world.sessions) if (userKey === user.key) world.sessions.delete(token);
    return done('Your account is deleted');
  }),
};
