/*
 * Draws the icons and round pictures of the daily activities and gathers them by name. Three small
 * builders carry the work: sign strokes a path on a grid of 24, activity sets emoji on a pale disc
 * of 80, and session does the same on one of 52 with ready-made SVG. Paths that are used more than
 * once, or that are built from a mirrored half, stand as constants above the record, so a change
 * to one reaches each sign that uses it.
 */
import { picture, type Pictures } from '../picture';
import { couple, thing } from '../scenery';
import { bloom, disc, emoji, line, tint } from '../shapes';

/**
 * The density of 3 gives 72 pixels a side. `options` comes after the colour, so a sign that only
 * needs a width or a fill must still name its colour.
 */
const sign = (d: string, colour: string = tint.ink, options = {}) =>
  picture(24, 24, line(d, colour, options), 3);

/**
 * What is left out falls back to size 50 at (40, 40), the middle of the disc. The size comes
 * before the position here, while thing takes it last; activity swaps them.
 */
type Thing = [name: string, size?: number, x?: number, y?: number];

/** The picture of a daily activity; it can be cut round. */
const activity = (ground: string, ...things: Thing[]) =>
  picture(
    80,
    80,
    disc(40, 40, 40, ground) +
      bloom(40, 40, 39, tint.white, 0.5) +
      things.map(([name, size = 50, x = 40, y = 40]) => thing(name, x, y, size)).join(''),
  );

/** The picture at the head of a class card. */
const session = (ground: string, inner: string) => picture(52, 52, disc(26, 26, 26, ground) + inner);

/**
 * The left half, from (12, 5.6) down to (12, 18). Both ends lie on the middle line x = 12, so the
 * mirrored half meets it without a gap. Keep to absolute M and C with pairs parted by one space,
 * since the mirroring below reads the numbers two at a time.
 */
const brainHalf =
  'M12 5.6C11 3.4 8 3.4 7.4 5.6C5.2 5.8 4.2 8 5.2 9.8C3.4 11 3.4 13.6 5.2 14.8C5 17 7 18.6 9 18C9.8 20.2 12 20 12 18';
/**
 * V5.6 draws the line down the middle, then each pair is mirrored by 24 - x: 7.4 5.6 becomes 16.6
 * 5.6. Rounding to tenths keeps floating-point tails out of the path.
 */
const brain = `${brainHalf}V5.6${brainHalf.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x, y) => `${Math.round((24 - x) * 10) / 10} ${y}`)}`;
/**
 * Mirrored by hand, so matching x values add up to 24, as 3.2 and 20.8 do; change both sides
 * together.
 */
const lotus =
  'M12 17.5C8.4 14.6 8.4 9 12 5C15.6 9 15.6 14.6 12 17.5ZM12 17.5C7.4 18.2 3.8 15.4 3.2 10.4C5.6 10.2 7.6 11 9 12.4M12 17.5C16.6 18.2 20.2 15.4 20.8 10.4C18.4 10.2 16.4 11 15 12.4M6 20.5H18';
/**
 * Shared by `heart` and `heart_filled`, so the outline doesn't shift when one takes the place of
 * the other. It is closed, as the filled one needs.
 */
const heartLine =
  'M12 20C7 16.4 3.5 13 3.5 9A4.6 4.6 0 0 1 12 6.4A4.6 4.6 0 0 1 20.5 9C20.5 13 17 16.4 12 20Z';
/**
 * Ends at x 12 and is closed, so the waves or the cross can be added behind it with an M of their
 * own, from x 15 on.
 */
const speaker = 'M4 9.5H7.5L12 5.5V18.5L7.5 14.5H4Z';

/**
 * Later things are painted over earlier ones, so the small emoji at the lower right comes second.
 * icm_coupleactivity repeats the disc and bloom of `activity` by hand, because couple returns
 * finished SVG and not a name that `activity` could look up; a change to that ground has to be
 * made in both places.
 */
export const activities: Pictures = {
  ic_iq: sign(brain),
  ic_eq: sign(heartLine),
  ic_pq: sign('M6.5 7V17M3.5 9.5V14.5M17.5 7V17M20.5 9.5V14.5M6.5 12H17.5', tint.ink, { width: 2.2 }),
  ic_sq: sign(lotus),
  ic_grid_activity: sign(
    'M6 3.5H18A2.5 2.5 0 0 1 20.5 6V18A2.5 2.5 0 0 1 18 20.5H6A2.5 2.5 0 0 1 3.5 18V6A2.5 2.5 0 0 1 6 3.5Z',
    tint.ink,
    { fill: tint.ink },
  ),
  heart: sign(heartLine),
  heart_filled: sign(heartLine, tint.rose, { fill: tint.rose }),
  icn_time: sign('M12 20.5A8.5 8.5 0 1 0 12 3.5A8.5 8.5 0 0 0 12 20.5ZM12 7.5V12L15 14'),
  tutorial: sign('M12 20.5A8.5 8.5 0 1 0 12 3.5A8.5 8.5 0 0 0 12 20.5ZM10 8.6L15.4 12L10 15.4Z'),
  invite_partner: sign(
    'M9.5 11.2A3.6 3.6 0 1 0 9.5 4A3.6 3.6 0 0 0 9.5 11.2ZM3 20C3 16.4 5.8 14.2 9.5 14.2S16 16.4 16 20M18.5 7.5V13.5M15.5 10.5H21.5',
    tint.ink,
    { width: 2.2 },
  ),
  ic_sound_onn: sign(`${speaker}M15 9.5A3.6 3.6 0 0 1 15 14.5M17.5 7A7 7 0 0 1 17.5 17`),
  ic_sound_off: sign(`${speaker}M15.5 9.8L20 14.3M20 9.8L15.5 14.3`),
  ic_play_sound: sign('M8 5.2L18.5 12L8 18.8Z', tint.ink, { fill: tint.ink }),
  ic_pause_sound: sign('M8.5 6V18M15.5 6V18', tint.ink, { width: 4 }),
  ic_live_now: sign(
    'M12 12V12.01M8.8 15.2A4.5 4.5 0 0 1 8.8 8.8M15.2 8.8A4.5 4.5 0 0 1 15.2 15.2M5.9 18.1A8.6 8.6 0 0 1 5.9 5.9M18.1 5.9A8.6 8.6 0 0 1 18.1 18.1',
    tint.white,
    { width: 2.4 },
  ),
  tip_icon: picture(25, 25, emoji('light-bulb', 12.5, 12.5, 25), 3),
  todays_tip: picture(
    48,
    48,
    disc(24, 24, 24, tint.cream) + bloom(24, 24, 23, tint.honey, 0.5) + emoji('light-bulb', 24, 24, 30),
  ),
  counsellor: picture(50, 50, disc(25, 25, 25, tint.mint) + emoji('woman-medium', 25, 27, 40)),

  Pregnant_Yoga: session(tint.petal, thing('woman-in-lotus-position-medium', 26, 27, 44)),
  Planner_Yoga: session(
    tint.lilac,
    thing('man-in-lotus-position-medium', 17, 27, 32) + thing('woman-in-lotus-position-medium', 35, 27, 32),
  ),
  Pregnant_Weekly: session(tint.mint, emoji('woman-health-worker-medium', 26, 29, 42)),
  Planner_Weekly: session(tint.cream, emoji('health-worker-medium', 26, 29, 42)),

  icm_dearmom: activity('#FAD3DD', ['love-letter', 50, 39, 43], ['sparkling-heart', 20, 60, 22]),
  icm_veduvasamvad: activity(
    '#E5D6F6',
    ['pregnant-woman-medium', 54, 36, 42],
    ['speech-balloon', 22, 61, 22],
  ),
  icm_story: activity('#CFE6FA', ['open-book', 52, 40, 44], ['sparkles', 20, 58, 20]),
  icm_puzzle: activity('#D5F0DF', ['puzzle-piece', 50]),
  icm_activity: activity('#FBD9CB', ['artist-palette', 48, 38, 42], ['paintbrush', 26, 58, 26]),
  icm_video_audio: activity('#CDEFF1', ['headphone', 48, 39, 42], ['musical-notes', 22, 58, 24]),
  icm_biography: activity('#FFE9B8', ['scroll', 48, 38, 41], ['star', 20, 58, 22]),
  icm_yogpranayam: activity('#FAD3DD', ['woman-in-lotus-position-medium', 58]),
  icm_dietpreg: activity('#D5F0DF', ['green-salad', 50, 38, 43], ['red-apple', 22, 58, 24]),
  icm_slokasavia: activity('#FFE9B8', ['diya-lamp', 50, 40, 42]),
  icm_veduvasatsang: activity('#FBD9CB', ['hindu-temple', 50]),
  icm_prayer: activity('#E5D6F6', ['folded-hands-medium', 48]),

  icm_guidedmeditation: activity('#E5D6F6', ['relieved-face', 44, 38, 42], ['lotus', 22, 58, 24]),
  icm_reading: activity('#CFE6FA', ['books', 48]),
  icm_habitimprov: activity('#D5F0DF', ['seedling', 46, 38, 42], ['check-mark-button', 20, 58, 24]),
  icm_coupleactivity: picture(
    80,
    80,
    disc(40, 40, 40, '#FAD3DD') + bloom(40, 40, 39, tint.white, 0.5) + couple(40, 44, 54),
  ),
  icm_music_video: activity('#CDEFF1', ['clapper-board', 46, 38, 43], ['musical-note', 22, 58, 22]),
  icm_yogaplanner: activity(
    '#FFE9B8',
    ['man-in-lotus-position-medium', 44, 27, 42],
    ['woman-in-lotus-position-medium', 44, 53, 42],
  ),
  icm_dietplanner: activity('#FBD9CB', ['bowl-with-spoon', 46, 38, 44], ['avocado', 24, 58, 24]),
};
