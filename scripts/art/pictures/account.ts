/*
 * Collects the pictures of the account screens under their names. Each entry joins SVG pieces into
 * one text, and their order is the order of painting: a ground or disc comes first and the figures
 * follow. In the `audience` cards the hills come after the figures and so are painted over them.
 * Entries go through scene when they need a coloured ground, and through picture when they bring
 * their own or have none.
 */
import { picture, type Pictures } from '../picture';
import { hills, scene } from '../scenery';
import { bloom, disc, emoji, heart, line, tint } from '../shapes';

/** Half of a card: whom she tells of the app. */
const audience = (ground: string, near: string, far: string, inner: string) =>
  scene(ground, bloom(80, 58, 78, tint.white, 0.55) + inner + hills(104, far, near, 160, 130), 160, 130, 0);

/**
 * The keys are used as they stand, odd spellings included, so a corrected one would be a different
 * name. Line icons pass a density of 3, which makes 24 units 72 pixels, where ic_warning keeps the
 * usual 2. The globe of ic_chat_website is 24 wide and starts at 8, which centres it in 40.
 */
export const account: Pictures = {
  sh_First: audience(
    '#E2F1FB',
    '#B3DCF5',
    tint.sky,
    emoji('woman-health-worker-medium', 50, 72, 78) +
      emoji('man-health-worker-medium', 112, 73, 76) +
      heart(81, 18, 15, tint.rose),
  ),
  sh_Secound: audience(
    tint.mist,
    '#FFB3C6',
    tint.petal,
    emoji('woman-medium', 48, 68, 60) +
      emoji('pregnant-woman-medium', 110, 80, 92) +
      heart(80, 18, 15, tint.rose),
  ),
  sh_Thired: audience(
    tint.cream,
    '#FBD58A',
    '#FFE5AC',
    emoji('older-person-medium', 36, 72, 50) +
      emoji('man-medium', 124, 70, 52) +
      emoji('woman-medium', 80, 66, 58) +
      heart(80, 18, 15, tint.rose),
  ),
  profile_img: scene(
    tint.mist,
    bloom(40, 40, 39, tint.white, 0.6) + emoji('woman-health-worker-medium', 40, 48, 64),
    80,
    80,
    40,
  ),
  profile: scene(tint.mist, disc(16, 12.5, 5.5, tint.blush) + disc(16, 31, 11, tint.blush), 32, 32, 16),
  Community_one: scene(
    tint.mist,
    bloom(66, 48, 60, tint.white, 0.6) +
      emoji('woman-medium', 40, 68, 58) +
      emoji('pregnant-woman-medium', 94, 64, 66) +
      emoji('speech-balloon', 64, 20, 26),
    132,
    96,
    5,
  ),
  ic_warning: picture(56, 56, emoji('warning', 28, 28, 54)),
  ic_noti_setting: picture(
    24,
    24,
    line(
      'M4 7.5H13M17.8 7.5H20M15.4 5.1A2.4 2.4 0 1 1 15.4 9.9A2.4 2.4 0 1 1 15.4 5.1M4 16.5H6.2M11 16.5H20M8.6 14.1A2.4 2.4 0 1 1 8.6 18.9A2.4 2.4 0 1 1 8.6 14.1',
      tint.ink,
    ),
    3,
  ),
  ic_chat_website: picture(
    40,
    40,
    disc(20, 20, 20, tint.violet) +
      line(
        'M12 3A9 9 0 1 1 12 21A9 9 0 1 1 12 3M3.3 12H20.7M12 3C8.4 7 8.4 17 12 21M12 3C15.6 7 15.6 17 12 21',
        tint.white,
        { size: 24, x: 8, y: 8, width: 1.9 },
      ),
    3,
  ),
  ic_yoga_expert: picture(
    40,
    40,
    disc(20, 20, 20, tint.petal) +
      emoji('woman-in-lotus-position-medium', 20, 21, 32, { swap: { '#00A6ED': tint.rose } }),
    3,
  ),
};
