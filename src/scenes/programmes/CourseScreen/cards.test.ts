/*
 * Checks the two pure functions behind the programme cards: the order of the list, and the buttons
 * and pause mark of a card. The offer cases share three fixtures and vary them by spreading.
 */
import { offeredCourseList, offerOf, type HerCourses } from './cards';

test('her own programme stands first, the others keep their order', () => {
  expect(offeredCourseList('pregnant')).toEqual(['pregnant', 'planner', 'parenting', 'ttt_program']);
  expect(offeredCourseList('planner')).toEqual(['planner', 'pregnant', 'parenting', 'ttt_program']);
  expect(offeredCourseList('other')).toEqual(['planner', 'pregnant', 'parenting', 'ttt_program']);
});

/**
 * A running planner whose other course, the pregnancy, is running too.
 */
const planner: HerCourses = {
  isGuestUser: false,
  user_type: 'planner',
  is_app_stop: 'No',
  user_type_previous: 'pregnant',
  is_app_stop_previous: 'No',
};
/**
 * Pauses only the other course; her own planner keeps running.
 */
const paused: HerCourses = { ...planner, is_app_stop_previous: 'Pause' };
/**
 * Has no fields for a previous course, which HerCourses allows, and her own pregnancy is paused.
 */
const resting: HerCourses = { isGuestUser: false, user_type: 'pregnant', is_app_stop: 'Pause' };

test.each([
  ['her running course', 'planner', true, planner, ['dashboard', 'explore'], false],
  ['her paused pregnancy', 'pregnant', true, resting, ['explore'], true],
  [
    'a paused planner goes on',
    'planner',
    true,
    { ...planner, is_app_stop: 'Pause' },
    ['dashboard', 'explore'],
    false,
  ],
  ['a guest', 'planner', true, { ...planner, isGuestUser: true }, ['explore'], false],
  ['the other programme', 'pregnant', false, planner, ['explore', 'switch'], false],
  ['the other one, paused', 'pregnant', false, paused, ['explore', 'resume'], true],
  ['the same for a guest', 'pregnant', false, { ...paused, isGuestUser: true }, ['explore', 'resume'], false],
] as const)('%s', (_, type, isOwn, her, buttons, isPaused) => {
  expect(offerOf(type, isOwn, her)).toEqual({ buttons, isPaused });
});
