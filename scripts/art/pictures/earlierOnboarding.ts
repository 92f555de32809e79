/*
 * Draws the pictures of an onboarding: line signs, round buttons, large slides and many small
 * icons that differ only in what they show. The small icons are given as plain tables of key and
 * emoji name, which `single` turns into pictures and the export spreads into its own object.
 * Larger or composed pictures are written out one by one. Everything is computed once, as the
 * module loads.
 */
import { mark } from '../brand';
import { picture, type Pictures } from '../picture';
import { couple, thing } from '../scenery';
import { bloom, disc, emoji, glint, heart, line, tint } from '../shapes';

/**
 * Keeps the keys and replaces each emoji name by a finished picture, so the result can be spread
 * into the export. At size 28 around 15, 15 a margin of 1 is left on each side of the 30.
 */
const single = (names: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(names).map(([name, icon]) => [name, picture(30, 30, thing(icon, 15, 15, 28), 3)]),
  );

/**
 * The colour has no default here, and the stroke is 2.2 unless given; the calendar signs ask for a
 * thinner one because their lines lie close together.
 */
const sign = (d: string, colour: string, width = 2.2) => picture(24, 24, line(d, colour, { width }), 3);

/**
 * The path is still written on the 24 field and grows to 30, a factor of 1.25. Its middle lands on
 * 15 + 30 / 2 = 30, the disc's centre, so size, x and y must change together.
 */
const roundButton = (d: string) =>
  picture(
    60,
    60,
    disc(30, 30, 28, tint.rose) + line(d, tint.white, { size: 30, x: 15, y: 15, width: 2.4 }),
    3,
  );

/** What it shows stands on a blossom, with two smaller things beside it. */
const slide = (ground: string, middle: string, left: string, right: string) =>
  picture(
    300,
    350,
    bloom(150, 180, 148, ground, 0.6) +
      disc(150, 180, 108, tint.white, 0.9) +
      middle +
      disc(48, 84, 36, tint.white) +
      thing(left, 48, 84, 48) +
      disc(252, 276, 36, tint.white) +
      thing(right, 252, 276, 48) +
      glint(254, 66, 14, tint.honey) +
      heart(46, 288, 24, tint.blush),
  );

/**
 * Below the rule at y = 10 the frame runs on to 20, so the dot that `ic_lmp_date` adds at 15 sits
 * in the middle of that space.
 */
const calendar =
  'M5.5 5.5H18.5A1.5 1.5 0 0 1 20 7V18.5A1.5 1.5 0 0 1 18.5 20H5.5A1.5 1.5 0 0 1 4 18.5V7A1.5 1.5 0 0 1 5.5 5.5ZM8 3.5V7M16 3.5V7M4 10H20';
/**
 * Closed with Z, so the marks added to it must begin with their own M: a stem and a dot for
 * `ic_package_info`, a tick for `ic_picked_lmp`.
 */
const ring = 'M12 21A9 9 0 1 0 12 3A9 9 0 0 0 12 21Z';
/**
 * The same value is written out for `ic_call` in home.ts; change both if the two should go on
 * matching.
 */
const blue = '#678DC2';

/**
 * All groups end up in one object, where a later entry silently replaces an earlier one with the
 * same key. The `pu_` numbers have gaps, for example no `pu_4` or `pu_16`, so they can't be walked
 * by counting. `pu_23` is written out because it is 145 on a side and carries a heart, which
 * `single` can't give.
 */
export const earlierOnboarding: Pictures = {
  ic_logo_new_1: picture(170, 100, mark(85, 50, 96)),
  ic_package_info: sign(`${ring}M12 11V16.5M12 7.6V7.7`, tint.white),
  ic_lmp_date: sign(`${calendar}M12 15V15.1`, blue, 1.8),
  ic_picked_lmp: sign(`${ring}M8 12.3L10.8 15L16 9.5`, tint.leaf),
  ic_booking_seat: sign(calendar, tint.white, 1.5),
  ic_arrow_problem: sign('M5 9L12 16L19 9', tint.white, 2.6),
  ic_top: sign('M12 20V4M5 11L12 4L19 11', tint.white, 2.6),
  btn_prev: roundButton('M19.5 12H4.5M11 5.5L4.5 12L11 18.5'),
  btn_next: roundButton('M4.5 12H19.5M13 5.5L19.5 12L13 18.5'),

  pregnant_status_n: picture(
    96,
    96,
    disc(48, 48, 46, tint.mist) + emoji('pregnant-woman-medium', 48, 48, 70),
  ),
  planner_status_n: picture(96, 96, disc(48, 48, 46, tint.haze) + couple(48, 54, 70)),
  ic_baby: picture(150, 150, bloom(75, 75, 74, tint.petal, 0.6) + thing('baby-medium', 75, 75, 84)),
  ic_intro_1: slide(tint.petal, emoji('pregnant-woman-medium', 150, 180, 168), 'open-book', 'musical-notes'),
  ic_intro_2: slide(
    tint.mint,
    thing('woman-in-lotus-position-medium', 150, 178, 164),
    'lotus',
    'green-salad',
  ),
  ic_intro_3: slide(
    tint.sky,
    emoji('woman-health-worker-medium', 150, 176, 156),
    'speech-balloon',
    'baby-medium',
  ),

  // What the programme offers
  ...single({
    c_activity: 'puzzle-piece',
    c_yoga_class: 'woman-in-lotus-position-medium',
    c_weekly_class: 'woman-teacher-medium',
    c_daily_activity: 'spiral-calendar',
    c_councelling: 'speech-balloon',
    c_pnbook: 'open-book',
  }),

  // What she wants from it
  ...single({
    pu_1: 'worried-face',
    pu_2: 'green-salad',
    pu_3: 'woman-in-lotus-position-medium',
    pu_5: 'hospital',
    pu_6: 'sun-behind-rain-cloud',
    pu_7: 'sleeping-face',
    pu_10: 'nauseated-face',
    pu_11: 'adhesive-bandage',
    pu_12: 'brain',
    pu_13: 'relieved-face',
    pu_14: 'baby-medium',
    pu_15: 'hourglass-not-done',
    pu_17: 'flexed-biceps-medium',
    pu_18: 'seedling',
    pu_19: 'diya-lamp',
    pu_20: 'stethoscope',
    pu_21: 'lotus',
    pu_22: 'two-hearts',
    pu_24: 'alarm-clock',
    pu_25: 'drop-of-blood',
    pu_26: 'balance-scale',
    pu_27: 'pill',
    pu_28: 'woman-health-worker-medium',
    pu_29: 'fire',
  }),
  // Also shown large, over the question for her last period.
  pu_23: picture(145, 145, thing('spiral-calendar', 70, 72, 128) + heart(118, 116, 44, tint.rose)),
};
