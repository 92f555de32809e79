/*
 * Composes named programme pictures out of SVG fragments while the module loads. Small helpers fix
 * the canvas, the corner radius and the usual layers for one kind of picture, and the table at the
 * end fills them with colours and emoji names. Fragments are joined with `+`, so a later one
 * paints over an earlier one, and order in a sum is depth. Most pictures go through `scene`, which
 * lays the ground and clips what runs over the edge. Since `emoji` throws on a name it can't find,
 * a misspelt name stops the import instead of leaving a gap.
 */
import { picture, type Pictures } from '../picture';
import { bubble, couple, hills, lotus, scene, thing } from '../scenery';
import { bloom, disc, emoji, glint, heart, line, tint } from '../shapes';

/** The cover of a programme. */
const cover = (ground: string, inner: string) => scene(ground, inner, 330, 150, 0);

/** The head of a group of qualities; its title stands on the left. */
const area = (
  ground: string,
  light: string,
  name: string,
  ...beside: [name: string, x: number, y: number][]
) =>
  scene(
    ground,
    bloom(268, 56, 84, light, 0.55) +
      disc(268, 56, 40, tint.white, 0.9) +
      thing(name, 268, 56, 58) +
      beside.map(([each, x, y]) => emoji(each, x, y, 26)).join('') +
      bloom(6, 108, 34, light, 0.4),
    342,
    112,
    20,
  );

/**
 * A ground and its accent travel as one value, so that the pictures of a section keep matching
 * when a colour changes. `point` and `together` use both fields, while `fourThings` reads only
 * `light` and always stands on white. There the centres are 46 + i * 76, which gives 46, 122, 198
 * and 274, with 46 left over on either side of the 320 canvas. A fifth name would land at 350,
 * outside the canvas, so that helper holds four at most.
 */
type Look = { ground: string; light: string };
const expecting: Look = { ground: tint.snow, light: tint.petal };
const planning: Look = { ground: '#FFF7EA', light: tint.honey };

/** Stands beside the title of a section. */
const point = ({ ground, light }: Look, name: string, beside: string) =>
  scene(
    ground,
    bloom(42, 38, 34, light, 0.5) +
      disc(42, 38, 26, tint.white) +
      thing(name, 42, 38, 40) +
      emoji(beside, 72, 62, 26),
    90,
    80,
    14,
  );

/** Four things side by side, above a list that names them. */
const fourThings = ({ light }: Look, ...names: string[]) =>
  scene(
    tint.white,
    names
      .map((name, i) => disc(46 + i * 76, 44, 32, light, 0.35) + thing(name, 46 + i * 76, 44, 44))
      .join(''),
    320,
    88,
    16,
  );

/** The two of them, between what they share. */
const together = ({ ground, light }: Look, middle: string, left: string, right: string) =>
  scene(
    ground,
    hills(112, tint.dew, tint.mint, 320, 150) +
      bloom(160, 72, 66, light, 0.5) +
      middle +
      emoji(left, 54, 96, 52) +
      emoji(right, 266, 96, 52) +
      glint(88, 34, 8, tint.honey) +
      heart(240, 34, 14, tint.rose, { turn: 12 }),
    320,
    150,
    20,
  );

/** From the first month to the ninth, along a path up to the baby. */
const months = [
  ['seedling', 34, 150],
  ['herb', 66, 146],
  ['sunflower', 101, 138],
  ['tulip', 136, 129],
  ['cherry-blossom', 170, 117],
  ['hibiscus', 202, 102],
  ['lotus', 231, 86],
  ['hatching-chick', 258, 64],
] as const;

/**
 * Several keys come in pairs, plain and with `_planner`, which share a layout and differ in look
 * and emojis; change the geometry of both together. Large blooms overrun on purpose: one of radius
 * 112 around y 82 spans -30 to 194 on a cover 150 high, and the clip trims it. In
 * `pregnancy_chart` dashes of length 1 with round caps show as dots, 18 apart. The eight entries
 * of `months` are drawn over that path, and the baby on its disc at (292, 42) makes the ninth. The
 * disc comes after the path so that it covers the path's end at (288, 62).
 */
export const programmes: Pictures = {
  ic_courses_planner: cover(
    '#FFF0DC',
    bloom(165, 82, 112, tint.honey, 0.35) +
      disc(165, 80, 58, tint.white, 0.9) +
      couple(165, 88, 88) +
      emoji('spiral-calendar', 58, 96, 44) +
      emoji('seedling', 270, 98, 46) +
      glint(92, 34, 9, tint.amber) +
      heart(246, 38, 15, tint.rose, { turn: 12 }),
  ),
  ic_courses_pregnant: cover(
    tint.mist,
    bloom(165, 82, 112, tint.petal, 0.75) +
      disc(165, 80, 58, tint.white, 0.92) +
      emoji('pregnant-woman-medium', 165, 80, 94) +
      lotus(56, 138, 52) +
      lotus(274, 138, 52) +
      heart(236, 36, 17, tint.rose, { turn: 12 }) +
      glint(90, 38, 10, tint.honey),
  ),
  ic_courses_parenting: cover(
    tint.air,
    disc(284, 34, 30, tint.honey, 0.5) +
      disc(284, 34, 20, '#FFEDB0') +
      emoji('cloud', 54, 34, 46) +
      hills(84, tint.mint, tint.leaf, 330, 150) +
      emoji('woman-feeding-baby-medium', 128, 82, 84) +
      emoji('teddy-bear', 204, 104, 50) +
      emoji('balloon', 246, 68, 42) +
      emoji('tulip', 44, 112, 32),
  ),
  ic_professional: cover(
    tint.haze,
    bloom(165, 82, 112, tint.lilac, 0.55) +
      disc(165, 80, 58, tint.white, 0.9) +
      emoji('woman-teacher-medium', 165, 80, 92) +
      emoji('graduation-cap', 62, 78, 48) +
      emoji('scroll', 268, 84, 44) +
      glint(238, 34, 9, tint.honey),
  ),
  ic_badges: picture(
    16,
    16,
    line(
      'M12 2.5L14.9 8.6L21.5 9.5L16.7 14.1L17.9 20.7L12 17.5L6.1 20.7L7.3 14.1L2.5 9.5L9.1 8.6Z',
      tint.white,
      {
        size: 16,
        fill: tint.white,
      },
    ),
    4,
  ),
  ic_filter: picture(24, 24, line('M4 6.5H20M7 12H17M10 17.5H14', tint.ink, { width: 2.2 }), 3),

  pregnancy_chart: scene(
    tint.snow,
    bloom(292, 44, 58, tint.petal, 0.7) +
      hills(112, tint.mint, tint.leaf, 330, 190) +
      `<path d="M34 168C90 150 140 160 186 132S250 96 288 62" fill="none" stroke="${tint.white}" stroke-width="9" stroke-linecap="round" stroke-dasharray="1 17"/>` +
      months.map(([name, x, y]) => emoji(name, x, y, 30)).join('') +
      disc(292, 42, 27, tint.white, 0.95) +
      emoji('baby-medium', 292, 42, 42) +
      emoji('pregnant-woman-medium', 84, 60, 78) +
      heart(136, 36, 15, tint.rose, { turn: 12 }),
    330,
    190,
    20,
  ),

  bq_1: area('#C88BF0', '#E3C4FB', 'red-heart', ['sparkling-heart', 206, 84]),
  bq_2: area('#F07A9B', '#FBB9CB', 'brain', ['light-bulb', 206, 30]),
  bq_3: area('#EE9A8A', '#FBCFC5', 'woman-in-lotus-position-medium', ['diya-lamp', 206, 86]),
  bq_4: area('#4FBFCC', '#A9E4EA', 'flexed-biceps-medium', ['red-apple', 206, 32]),

  ic_pn_course_banner: scene(
    tint.mist,
    bloom(262, 112, 118, tint.petal, 0.8) +
      disc(262, 110, 66, tint.white, 0.92) +
      emoji('pregnant-woman-medium', 262, 110, 110) +
      bloom(14, 210, 70, tint.white, 0.7) +
      lotus(196, 216, 46) +
      heart(322, 40, 18, tint.rose, { turn: 12 }),
    360,
    220,
    0,
  ),
  ic_pn_course_banner_planner: scene(
    '#FFF0DC',
    bloom(262, 112, 118, tint.honey, 0.4) +
      disc(262, 110, 66, tint.white, 0.92) +
      couple(262, 120, 104) +
      bloom(14, 210, 70, tint.white, 0.7) +
      emoji('seedling', 188, 192, 42) +
      heart(322, 40, 18, tint.rose, { turn: 12 }),
    360,
    220,
    0,
  ),
  course_daily_Activity: scene(
    tint.snow,
    bloom(160, 82, 104, tint.petal, 0.5) +
      disc(160, 82, 42, tint.white) +
      emoji('baby-medium', 160, 82, 62) +
      bubble(62, 46, 24, '#CDEFF1', 'love-letter') +
      bubble(258, 46, 24, tint.cream, 'open-book') +
      bubble(62, 120, 24, tint.petal, 'musical-notes') +
      bubble(258, 120, 24, tint.mint, 'green-salad'),
    320,
    164,
    20,
  ),
  course_daily_Activity_planner: scene(
    '#FFF7EA',
    bloom(160, 82, 104, tint.honey, 0.35) +
      disc(160, 82, 42, tint.white) +
      couple(160, 90, 66) +
      bubble(62, 46, 24, '#CDEFF1', 'headphone') +
      bubble(258, 46, 24, tint.cream, 'open-book') +
      bubble(62, 120, 24, tint.petal, 'running-shoe') +
      bubble(258, 120, 24, tint.mint, 'green-salad'),
    320,
    164,
    20,
  ),

  pn_course_one: point(expecting, 'pregnant-woman-medium', 'musical-notes'),
  pn_course_one_planner: point(planning, 'seedling', 'hourglass-not-done'),
  pn_course_two: point(expecting, 'mobile-phone', 'check-mark-button'),
  pn_course_two_planner: point(planning, 'spiral-calendar', 'check-mark-button'),
  course_addons: fourThings(
    expecting,
    'woman-in-lotus-position-medium',
    'woman-teacher-medium',
    'green-salad',
    'footprints',
  ),
  course_addons_planner: fourThings(
    planning,
    'person-in-lotus-position-medium',
    'woman-teacher-medium',
    'pot-of-food',
    'tear-off-calendar',
  ),
  pn_course_three: point(expecting, 'woman-health-worker-medium', 'sports-medal'),
  pn_course_three_planner: point(planning, 'man-health-worker-medium', 'sports-medal'),
  pn_course_four: together(
    expecting,
    emoji('man-medium', 132, 74, 70) + emoji('pregnant-woman-medium', 184, 80, 84),
    'open-book',
    'teddy-bear',
  ),
  pn_course_four_planner: together(planning, couple(160, 84, 104), 'running-shoe', 'teapot'),
  course_benefit: fourThings(expecting, 'brain', 'sparkling-heart', 'flexed-biceps-medium', 'diya-lamp'),
  course_benefit_planner: fourThings(planning, 'light-bulb', 'two-hearts', 'person-running-medium', 'lotus'),
  pn_course_five: scene(
    tint.shell,
    bloom(160, 104, 92, tint.honey, 0.35) +
      disc(160, 104, 44, tint.honey) +
      emoji('cloud', 54, 40, 48) +
      emoji('dove', 264, 42, 40) +
      hills(106, tint.mint, tint.leaf, 320, 170) +
      lotus(160, 162, 70) +
      emoji('tulip', 56, 138, 32) +
      emoji('sunflower', 266, 138, 32),
    320,
    170,
    20,
  ),
};
