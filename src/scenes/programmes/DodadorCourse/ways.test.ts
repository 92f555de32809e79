/*
 * Runs each set of parameters through both functions and compares the two results as a pair, so a
 * row settles what the main and the last button offer together.
 */
import { lastWay, mainWay } from './ways';

const own = { user_type: 'pregnant', actual_user_type: 'pregnant', isFromLandingBox: 'no' };
const other = { ...own, actual_user_type: 'planner' };

// The last two rows show that 'Pause' gives 'resume' for a pregnancy only; for planning it stays
// 'member'.
test.each([
  ['her own programme', own, 'dashboard', null],
  ['her own, as a guest', { ...own, isGuestUser: true }, 'explore', 'explore'],
  ['from a landing page', { ...own, isFromLandingBox: 'yes' }, 'courses_btn_cta', null],
  ['the other one', other, 'member', 'switch'],
  ['the other one, from a landing page', { ...other, isFromLandingBox: 'yes' }, 'member', 'switch'],
  ['her paused pregnancy', { ...other, is_app_stop_previous: 'Pause' }, 'resume', 'switch'],
  [
    'planning, once paused',
    { user_type: 'planner', actual_user_type: 'pregnant', is_app_stop_previous: 'Pause' },
    'member',
    'switch',
  ],
])('%s', (_, course, main, last) => {
  expect([mainWay(course), lastWay(course)]).toEqual([main, last]);
});
