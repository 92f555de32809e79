/*
 * Draws the pictures of the onboarding: the answers to its questions, a few badges, the scenes of
 * its stories and the emoji used in them. `answer` puts things on a square ground; a thing given
 * by name alone gets size 38 in the middle, at 30, 30. Full backgrounds use `scene`, while
 * pictures that must let something show through use `picture` and paint no ground. The story emoji
 * are made first, as pairs of key and picture, and spread into the table at its end. `story_iq` is
 * made at scale 5, 200 for its 40, the others at 2.
 */
import { picture, type Pictures } from '../picture';
import { bubble, couple, hills, lotus, scene, thing } from '../scenery';
import { bloom, box, disc, emoji, glint, heart, line, tint } from '../shapes';

/** One answer of the interests wizard: things on a coloured ground, for a round frame. */
const answer = (ground: string, ...things: [name: string, size?: number, x?: number, y?: number][]) =>
  picture(
    60,
    60,
    box(0, 0, 60, 60, 0, ground) +
      bloom(30, 30, 34, tint.white, 0.45) +
      things.map(([name, size = 38, x = 30, y = 30]) => thing(name, x, y, size)).join(''),
  );

/** The emoji of the stories, the same on every phone and in every browser. */
const emojis = Object.entries({
  story_iq: 'brain',
  story_eq: 'red-heart',
  story_sq: 'woman-in-lotus-position-medium',
  story_pq: 'flexed-biceps-medium',
  story_shield: 'shield',
  story_target: 'bullseye',
  story_chart: 'bar-chart',
  story_balance: 'balance-scale',
  story_check: 'check-mark-button',
}).map(([name, icon]) => [name, picture(40, 40, thing(icon, 20, 20, 40), name === 'story_iq' ? 5 : 2)]);

/**
 * `onboarding_planner_1_5` calls `answer` without things and adds the couple to its `art`, since
 * `answer` takes only names; the copy keeps the size and scale. In `story_plan` the sheet's head
 * is a rounded box with a square one over its lower part, from 48 to 64, so that only the upper
 * corners stay round. Its ticks start 10 left of and above the discs' centres, being 20 large. The
 * path in `story_path` is a row of dots: dashes of 1 with round ends on a stroke of 10, one every
 * 20.
 */
export const onboarding: Pictures = {
  ic_pregnant_p: picture(
    110,
    110,
    bloom(55, 55, 54, tint.petal, 0.7) +
      disc(55, 55, 40, tint.white, 0.9) +
      emoji('pregnant-woman-medium', 55, 55, 66),
  ),
  ic_planner_p: picture(
    110,
    110,
    bloom(55, 55, 54, tint.lilac, 0.7) + disc(55, 55, 40, tint.white, 0.9) + couple(55, 60, 66),
  ),
  trust_badge: picture(
    72,
    72,
    bloom(36, 36, 36, tint.honey, 0.55) +
      emoji('people-hugging', 36, 36, 42, { swap: { '#533566': tint.rose } }),
  ),
  expert_badge: picture(
    72,
    72,
    bloom(36, 36, 36, tint.mint, 0.9) + emoji('woman-health-worker-medium', 36, 36, 44),
  ),
  workshop_book: picture(24, 24, emoji('open-book', 12, 12, 24), 3),
  workshop_calendar: picture(24, 24, emoji('spiral-calendar', 12, 12, 24), 3),
  workshop_activity: picture(24, 24, thing('woman-in-lotus-position-medium', 12, 12, 24), 3),

  onboarding_1_1: answer('#CDEFF1', ['woman-in-lotus-position-medium', 42]),
  onboarding_1_2: answer('#E5D6F6', ['pregnant-woman-medium', 40, 27, 32], ['speech-balloon', 16, 47, 16]),
  onboarding_1_3: answer('#FBD9CB', ['green-salad', 36, 29, 33], ['red-apple', 17, 45, 20]),
  onboarding_1_4: answer('#F6D3E6', ['relieved-face', 34, 30, 32], ['lotus', 16, 45, 16]),
  onboarding_1_5: answer('#FFE9B8', ['flute', 32, 27, 33], ['musical-notes', 20, 43, 19]),
  onboarding_1_6: answer('#CFE6FA', ['open-book', 36, 30, 34], ['sparkles', 16, 43, 16]),
  onboarding_1_7: answer('#D5F0DF', ['baby-medium', 34, 28, 32], ['straight-ruler', 18, 46, 18]),
  onboarding_1_8: answer('#FAD3DD', ['woman-health-worker-medium', 42, 30, 32]),
  onboarding_1_9: answer('#E5D6F6', ['breast-feeding-medium', 42, 30, 32]),
  onboarding_2_1: answer('#CDEFF1', ['brain', 36]),
  onboarding_2_2: answer('#E5D6F6', ['heart-hands-medium', 38, 30, 32], ['red-heart', 13, 30, 13]),
  onboarding_2_3: answer('#FBD9CB', ['diya-lamp', 38]),
  onboarding_2_4: answer('#F6D3E6', ['baby-medium', 32, 26, 32], ['flexed-biceps-medium', 22, 45, 24]),
  onboarding_2_5: answer('#D5F0DF', ['smiling-face-with-hearts', 38]),
  onboarding_2_6: answer('#FFE9B8', ['wrapped-gift', 32, 30, 34], ['sparkles', 18, 44, 15]),

  onboarding_planner_1_1: answer('#CDEFF1', ['bowl-with-spoon', 32, 28, 35], ['avocado', 20, 43, 19]),
  onboarding_planner_1_2: answer(
    '#E5D6F6',
    ['man-in-lotus-position-medium', 34, 20, 33],
    ['woman-in-lotus-position-medium', 34, 40, 33],
  ),
  onboarding_planner_1_3: answer('#FBD9CB', ['spiral-calendar', 36, 29, 32], ['growing-heart', 18, 45, 18]),
  onboarding_planner_1_4: answer(
    '#F6D3E6',
    ['relieved-face', 34, 30, 32],
    ['leaf-fluttering-in-wind', 18, 45, 16],
  ),
  onboarding_planner_1_5: { ...answer('#FFE9B8'), art: answer('#FFE9B8').art + couple(30, 34, 44) },
  onboarding_planner_1_6: answer('#CFE6FA', ['alarm-clock', 32, 29, 33], ['check-mark-button', 16, 45, 18]),
  onboarding_planner_1_7: answer('#D5F0DF', ['books', 34, 28, 33], ['headphone', 20, 44, 18]),
  onboarding_planner_2_1: answer('#CDEFF1', ['nest-with-eggs', 40]),
  onboarding_planner_2_2: answer('#E5D6F6', ['crescent-moon', 30, 27, 32], ['blossom', 20, 43, 26]),
  onboarding_planner_2_3: answer('#FBD9CB', ['running-shoe', 38]),
  onboarding_planner_2_4: answer('#F6D3E6', ['lotus', 36]),
  onboarding_planner_2_5: answer('#FFE9B8', ['revolving-hearts', 36]),
  onboarding_planner_2_6: answer('#CFE6FA', ['person-in-bed-medium', 38, 30, 34]),
  onboarding_planner_2_7: answer('#D5F0DF', ['seedling', 36]),
  onboarding_planner_2_8: answer('#FAD3DD', ['teddy-bear', 36]),

  story_welcome: scene(
    tint.snow,
    bloom(160, 112, 128, tint.petal, 0.45) +
      bloom(160, 112, 92, tint.blush, 0.28, 22.5) +
      disc(160, 112, 74, tint.white, 0.92) +
      emoji('pregnant-woman-medium', 160, 110, 124) +
      lotus(52, 206, 62) +
      lotus(268, 206, 62) +
      heart(232, 52, 22, tint.rose, { turn: 12 }) +
      heart(252, 32, 12, tint.blush, { turn: 16 }) +
      glint(78, 46, 14, tint.honey) +
      glint(98, 28, 7, tint.honey),
  ),
  story_weeks: scene(
    tint.cream,
    disc(212, 96, 78, tint.honey, 0.45) +
      disc(212, 96, 58, '#FFEDB0') +
      emoji('breast-feeding-medium', 212, 92, 108) +
      hills(140, tint.mint, tint.leaf) +
      emoji('seedling', 44, 146, 34) +
      emoji('herb', 86, 134, 40) +
      emoji('tulip', 134, 132, 52) +
      lotus(212, 200, 66) +
      emoji('sunflower', 286, 140, 50) +
      emoji('butterfly', 92, 52, 30) +
      heart(274, 38, 18, tint.rose, { turn: 12 }),
  ),
  story_goals: scene(
    tint.haze,
    bloom(160, 110, 120, tint.lilac, 0.5) +
      disc(160, 110, 52, tint.white) +
      emoji('baby-medium', 160, 110, 82) +
      bubble(62, 64, 27, '#CDEFF1', 'brain') +
      bubble(258, 64, 27, tint.petal, 'red-heart') +
      bubble(62, 160, 27, tint.cream, 'lotus') +
      bubble(258, 160, 27, tint.peach, 'flexed-biceps-medium') +
      glint(110, 30, 8, tint.honey) +
      glint(212, 190, 8, tint.honey),
  ),
  story_plan: scene(
    tint.dew,
    bloom(160, 116, 130, tint.mint, 0.6) +
      box(92, 30, 136, 160, 18, tint.white) +
      box(92, 30, 136, 34, 17, tint.rose) +
      box(92, 48, 136, 16, 0, tint.rose) +
      [86, 118, 150]
        .map(
          (y) =>
            disc(116, y, 10, tint.leaf) +
            line('M7 12.5L10.5 16L17 8.5', tint.white, { size: 20, x: 106, y: y - 10, width: 3 }) +
            box(136, y - 5, 70, 10, 5, tint.mist),
        )
        .join('') +
      thing('woman-in-lotus-position-medium', 52, 150, 88) +
      emoji('potted-plant', 270, 152, 62) +
      emoji('sun', 262, 46, 40),
  ),
  story_couple: scene(
    tint.snow,
    bloom(160, 112, 128, tint.lilac, 0.5) +
      bloom(160, 112, 92, tint.petal, 0.5, 22.5) +
      disc(160, 112, 74, tint.white, 0.92) +
      couple(160, 122, 122) +
      lotus(52, 206, 62) +
      lotus(268, 206, 62) +
      glint(78, 46, 14, tint.honey) +
      glint(244, 40, 10, tint.honey),
  ),
  story_path: scene(
    tint.air,
    disc(244, 66, 40, tint.honey, 0.6) +
      disc(244, 66, 27, '#FFEDB0') +
      emoji('cloud', 84, 46, 52) +
      hills(118, tint.mint, tint.leaf) +
      `<path d="M40 210C90 170 150 214 176 172S214 136 246 132" fill="none" stroke="${tint.white}" stroke-width="10" stroke-linecap="round" stroke-dasharray="1 19"/>` +
      emoji('house-with-garden', 256, 112, 70) +
      emoji('hyacinth', 44, 140, 46) +
      emoji('sunflower', 110, 144, 42) +
      emoji('dove', 150, 58, 38),
  ),
  /** See-through: the ground on which the stories' emblem beats, and the sky and the garden that pass behind their slides. */
  story_bloom: picture(
    300,
    250,
    bloom(150, 125, 122, tint.petal, 0.5) +
      bloom(150, 125, 92, tint.blush, 0.26, 22.5) +
      disc(150, 125, 76, tint.white, 0.94) +
      lotus(46, 222, 58) +
      lotus(254, 222, 58) +
      heart(236, 52, 20, tint.rose, { turn: 12 }) +
      heart(256, 32, 11, tint.blush, { turn: 16 }) +
      glint(54, 52, 13, tint.honey) +
      glint(72, 33, 6, tint.honey),
  ),
  story_petals: picture(
    640,
    320,
    bloom(60, 110, 100, tint.white, 0.5, 10) +
      bloom(330, 40, 84, tint.white, 0.45, 30) +
      bloom(560, 170, 110, tint.white, 0.5) +
      bloom(230, 230, 46, tint.white, 0.4, 20) +
      heart(190, 90, 14, tint.petal, { turn: -14 }) +
      heart(452, 66, 18, tint.petal, { turn: 12 }) +
      heart(390, 236, 12, tint.petal, { turn: 18 }),
    1,
  ),
  story_garden: picture(
    800,
    120,
    hills(30, '#FFEDF2', '#FFE0E9', 800, 120) +
      lotus(64, 112, 40) +
      emoji('seedling', 150, 72, 20) +
      emoji('tulip', 268, 74, 34) +
      emoji('herb', 308, 86, 24) +
      lotus(420, 110, 34) +
      emoji('hyacinth', 486, 70, 32) +
      emoji('seedling', 516, 84, 20) +
      emoji('sunflower', 742, 62, 36) +
      lotus(774, 112, 36),
  ),
  ...Object.fromEntries(emojis),
};
