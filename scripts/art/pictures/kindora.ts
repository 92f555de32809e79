import { picture, type Pictures } from '../picture';
import { thing } from '../scenery';
import { bloom, disc, emoji, glint, heart, tint } from '../shapes';

/** A round ground with a large thing on it and small ones beside it. */
const round = (ground: string, name: string, ...beside: [name: string, x: number, y: number][]) =>
  picture(
    100,
    92,
    disc(50, 46, 43, ground) +
      bloom(50, 46, 34, tint.white, 0.45) +
      thing(name, 50, 46, 54) +
      beside.map(([each, x, y]) => emoji(each, x, y, 26)).join(''),
    3,
  );

/** The page about our parenting app. */
export const kindora: Pictures = {
  family_photo: picture(
    190,
    174,
    disc(95, 112, 78, tint.white, 0.75) +
      bloom(95, 104, 78, tint.petal, 0.5) +
      emoji('man-medium', 60, 84, 92) +
      emoji('woman-medium', 128, 90, 88) +
      emoji('child-medium', 62, 138, 62) +
      emoji('baby-medium', 122, 144, 54) +
      heart(95, 30, 18, tint.rose, { turn: 8 }) +
      glint(168, 48, 8, tint.honey) +
      glint(24, 34, 6, tint.amber),
    3,
  ),
  Activity_one: round(tint.air, 'teddy-bear', ['kite', 80, 24], ['yo-yo', 20, 72]),
  Activity_two: round(tint.cream, 'open-book', ['lion', 78, 24], ['crown', 24, 22]),
  Activity_three: round(tint.haze, 'puzzle-piece', ['light-bulb', 80, 24]),
  Activity_four: round(tint.mist, 'musical-notes', ['crescent-moon', 80, 24], ['bell', 20, 72]),
  Activity_five: round(tint.dew, 'bowl-with-spoon', ['carrot', 80, 26], ['banana', 20, 72]),
  Activity_six: round(tint.shell, 'notebook', ['seedling', 80, 26], ['straight-ruler', 20, 70]),
  Activity_seven: round(tint.air, 'woman-health-worker-medium', ['speech-balloon', 82, 22]),
  Exclusive_one: round(tint.mist, 'woman-in-lotus-position-medium', ['child-medium', 82, 68]),
  Exclusive_two: round(tint.cream, 'woman-teacher-medium', ['speech-balloon', 82, 22]),
  SavesTime: round(tint.dew, 'alarm-clock', ['check-mark-button', 80, 70]),
  ScienceBacked: round(tint.cream, 'microscope', ['graduation-cap', 78, 24]),
  Flexible: round(tint.mist, 'mobile-phone', ['house', 22, 70], ['sun', 80, 24]),
  Benefits: picture(24, 24, disc(12, 12, 12, tint.dew) + emoji('glowing-star', 12, 12, 19), 4),
};
