import { picture, type Pictures } from '../picture';
import { couple, hills, scene } from '../scenery';
import { bloom, disc, emoji, line, tint } from '../shapes';

/** The ground of one of the four cards around our sign; white words stand on it. */
const ground = (colour: string, x: number, y: number) =>
  scene(colour, bloom(x, y, 64, tint.white, 0.14), 180, 85, 14);

/** Looks in from the lower left corner of a menu entry. */
const sticker = (who: string, thing: string) => picture(100, 90, who + emoji(thing, 50, 78, 20), 3);
const mother = emoji('pregnant-woman-medium', 22, 71, 36);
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

  ic_workshop_new_session: scene(
    '#EDE3F9',
    bloom(165, 60, 96, tint.white, 0.55) +
      hills(150, '#DCCBF3', '#CDB6EC', 330, 240) +
      emoji('woman-teacher-medium', 165, 60, 88) +
      emoji('laptop', 80, 76, 44) +
      emoji('speech-balloon', 244, 50, 38),
    330,
    240,
    12,
  ),
  Session_one: portrait('#EDE3F9', 'woman-teacher-medium', 'laptop'),
  Session_two: portrait('#DDEBFA', 'woman-health-worker-medium', 'speech-balloon'),
  Session_three: portrait('#DDF2E6', 'woman-in-lotus-position-medium', 'lotus'),
  EditTime: picture(
    24,
    24,
    line('M11 20.5A8.5 8.5 0 1 1 20.4 10.5M12 7V12L9 14M14.5 21L15 18L20 13L22.5 15.5L17.5 20.5Z', tint.rose),
    3,
  ),
};
