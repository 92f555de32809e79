/*
 * Draws the pictures of the landing page: grounds for cards, stickers, corner decorations,
 * portraits and wide stages for sessions. Each kind has a helper that fixes its size and layout,
 * and the table supplies colours, emoji names or finished markup. Helpers that show a figure in
 * more than one form take it as markup, because `couple` draws two people and can't be named like
 * a single emoji. The figures that recur are made once, above the table, with places that fit only
 * their own helper's canvas.
 */
import { picture, type Pictures } from '../picture';
import { bubble, couple, hills, scene } from '../scenery';
import { bloom, disc, emoji, heart, line, tint } from '../shapes';

/** The ground of one of the four cards around our sign; white words stand on it. */
const ground = (colour: string, x: number, y: number) =>
  scene(colour, bloom(x, y, 64, tint.white, 0.14), 180, 85, 14);

/** Looks in from the lower left corner of a menu entry. */
const sticker = (who: string, thing: string) => picture(100, 90, who + emoji(thing, 50, 78, 20), 3);
/**
 * At 36 around 22, 71 it covers 4 to 40 across and 53 to 89 down, just inside the lower left of
 * the 100 by 90 sticker. The small thing beside it starts at 50 - 10 = 40, so the two touch but
 * don't overlap.
 */
const mother = emoji('pregnant-woman-medium', 22, 71, 36);
/**
 * Replaces the mother in the planner stickers, at the same x so that the thing at 50, 78 fits
 * both.
 */
const pair = couple(22, 75, 32);

/** Lies in a corner of a box. */
const decoration = (name: string, x: number, y: number) =>
  picture(35, 35, disc(x, y, 33, tint.petal) + emoji(name, x ? 21 : 14, y ? 21 : 14, 18), 3);

/** Stands at the right of a session's card. */
const portrait = (colour: string, who: string, thing: string) =>
  scene(
    colour,
    bloom(48, 62, 58, tint.white, 0.55) + emoji(who, 48, 70, 66) + emoji(thing, 74, 24, 24),
    95,
    130,
    14,
  );

/** Fills a session's large card; its words cover the lower half. */
const stage = (colour: string, back: string, front: string, who: string, left: string, right: string) =>
  scene(
    colour,
    bloom(165, 60, 96, tint.white, 0.55) +
      hills(150, back, front, 330, 240) +
      who +
      emoji(left, 80, 76, 44) +
      emoji(right, 244, 50, 38),
    330,
    240,
    12,
  );
/**
 * Centred on the blossom in `stage`, at half of its 330 width. At 88 the figure ends at 60 + 44 =
 * 104, above the lower half that the words cover, which begins at 120.
 */
const onStage = (name: string) => emoji(name, 165, 60, 88);

/**
 * For `decoration`, x and y name a corner of the 35 square, each either 0 or 35. The disc of 33
 * has its centre there, so just a quarter of it shows, and the emoji moves from the middle towards
 * that corner: 0, 35 puts it at 14, 21. Other values would break this, since anything but 0 counts
 * as the far side. In `ic_featured_back` the hills come after the mother and cover her where they
 * overlap, while the two bubbles come later still and stay whole.
 */
export const landing: Pictures = {
  cardTR: ground('#7E57A5', 170, 85),
  cardTL: ground('#9A6229', 10, 85),
  cardBR: ground('#3B7F45', 170, 0),
  cardBL: ground('#456BA3', 10, 0),

  landing_stick_1: sticker(mother, 'laptop'),
  landing_stick_2: sticker(mother, 'droplet'),
  landing_stick_3: sticker(mother, 'light-bulb'),
  landing_stick_4: sticker(mother, 'lotus'),
  landing_planner_stick_1: sticker(pair, 'laptop'),
  landing_planner_stick_2: sticker(pair, 'spiral-calendar'),
  landing_planner_stick_3: sticker(pair, 'light-bulb'),
  landing_planner_stick_4: sticker(pair, 'lotus'),

  List_Chart: decoration('bar-chart', 0, 35),
  List_smileys: decoration('smiling-face-with-hearts', 35, 0),
  List_graph: decoration('chart-increasing', 35, 35),
  List_star: decoration('star', 0, 0),
  List_activity: decoration('puzzle-piece', 35, 35),

  ic_workshop_new_session: stage(
    '#EDE3F9',
    '#DCCBF3',
    '#CDB6EC',
    onStage('woman-teacher-medium'),
    'laptop',
    'speech-balloon',
  ),
  ic_expert_new_session: stage(
    '#DDEBFA',
    '#C4DBF5',
    '#AECDF0',
    onStage('woman-health-worker-medium'),
    'stethoscope',
    'speech-balloon',
  ),
  ic_yoga_planner_session: stage(
    '#DDF2E6',
    '#C4E8D3',
    '#AADDBF',
    onStage('woman-in-lotus-position-medium'),
    'lotus',
    'sun',
  ),
  ic_session_two: stage('#DDF2E6', '#C4E8D3', '#AADDBF', couple(165, 64, 84), 'lotus', 'sun'),
  workshop_img_new: portrait(tint.mist, 'woman-teacher-medium', 'laptop'),
  Session_one: portrait('#EDE3F9', 'woman-teacher-medium', 'laptop'),
  Session_two: portrait('#DDEBFA', 'woman-health-worker-medium', 'speech-balloon'),
  Session_three: portrait('#DDF2E6', 'woman-in-lotus-position-medium', 'lotus'),

  ic_landing_banner: scene(
    tint.mist,
    bloom(300, 20, 90, tint.white, 0.5) + hills(84, '#FFD6E1', tint.petal, 330, 104),
    330,
    104,
    12,
  ),
  ic_whatsapp_landing: picture(
    64,
    64,
    disc(32, 32, 32, tint.dew) +
      emoji('woman-health-worker-medium', 29, 35, 42) +
      emoji('speech-balloon', 51, 15, 20),
    3,
  ),
  ic_share_this_app: picture(
    135,
    135,
    bloom(67, 67, 64, tint.mist) +
      emoji('pregnant-woman-medium', 46, 78, 68) +
      emoji('woman-health-worker-medium', 96, 82, 58) +
      heart(70, 30, 18, tint.rose),
  ),
  ic_featured_back: scene(
    tint.cream,
    bloom(180, 84, 110, tint.white, 0.55) +
      emoji('pregnant-woman-medium', 180, 96, 112) +
      hills(140, '#FFE5AC', '#FBD58A', 360, 250) +
      bubble(78, 72, 30, tint.mist, 'woman-medium') +
      bubble(284, 66, 30, tint.air, 'woman-health-worker-medium') +
      heart(124, 36, 16, tint.rose) +
      emoji('speech-balloon', 238, 34, 24),
    360,
    250,
    0,
  ),
  EditTime: picture(
    24,
    24,
    line('M11 20.5A8.5 8.5 0 1 1 20.4 10.5M12 7V12L9 14M14.5 21L15 18L20 13L22.5 15.5L17.5 20.5Z', tint.rose),
    3,
  ),
};
