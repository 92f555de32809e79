/*
 * Builds a table of named pictures, nearly all of them line signs on a 24 by 24 field. A path
 * string goes through `line`, which strokes it, and then through `picture`, which gives it its
 * size and scale; `sign` joins the two steps. Shapes needed more than once are constants, so an
 * edit to one reaches each entry that uses it. The table is built as the module loads, so the
 * constants must stand above it.
 */
import { mark } from '../brand';
import { picture, type Pictures } from '../picture';
import { disc, line, tint } from '../shapes';

/** Small signs, drawn at three times their size; screens tint most of them. */
const sign = (d: string, colour: string = tint.ink, width?: number) =>
  picture(24, 24, line(d, colour, { width }), 3);

/**
 * Runs from 6 to 18 both ways, so its middle is 12, 12. On a disc it stays centred only while x
 * plus half the size equals the disc's centre: 10 + 20 / 2 = 20 for `ic_close`, 7 + 16 / 2 = 15
 * for `ic_login_close`.
 */
const cross = 'M6 6L18 18M18 6L6 18';
/**
 * The hidden form appends a slash to this string, which works because the slash opens with its own
 * M.
 */
const eye =
  'M2.5 12C5 7.5 8.3 5.5 12 5.5S19 7.5 21.5 12C19 16.5 15.7 18.5 12 18.5S5 16.5 2.5 12ZM12 15A3 3 0 1 0 12 9A3 3 0 0 0 12 15Z';
/**
 * Two half arcs of radius 9 around 12, 12: a single SVG arc that ends where it starts draws
 * nothing.
 */
const ring = 'M12 21A9 9 0 1 0 12 3A9 9 0 0 0 12 21Z';
/**
 * Mirrored about x = 12, where the last stroke draws the spine.
 */
const openBook =
  'M12 6.5C10 5 7 4.5 3.5 4.5V17.5C7 17.5 10 18 12 19.5C14 18 17 17.5 20.5 17.5V4.5C17 4.5 14 5 12 6.5ZM12 6.5V19.5';
/**
 * The walls start at 9.5 because the roof's slope passes x = 6 at about 9.3, so the two strokes
 * meet.
 */
const home =
  'M3.5 11.5L12 4L20.5 11.5M6 9.5V18.5A1.5 1.5 0 0 0 7.5 20H16.5A1.5 1.5 0 0 0 18 18.5V9.5M10 20V15.5A2 2 0 0 1 14 15.5V20';
/**
 * The tick lies between 13 and 17, below the rule at y = 10 and clear of the frame's foot at 20.
 */
const programme =
  'M5.5 5.5H18.5A1.5 1.5 0 0 1 20 7V18.5A1.5 1.5 0 0 1 18.5 20H5.5A1.5 1.5 0 0 1 4 18.5V7A1.5 1.5 0 0 1 5.5 5.5ZM8 3.5V7M16 3.5V7M4 10H20M9 15L11.2 17L15.2 13';
/**
 * The second figure is made of open arcs, so that it seems to stand behind the first without a
 * stroke crossing it.
 */
const people =
  'M9 11A3.3 3.3 0 1 0 9 4.4A3.3 3.3 0 0 0 9 11ZM2.8 19.5C2.8 16.2 5.5 14 9 14S15.2 16.2 15.2 19.5M15.6 11A3.1 3.1 0 1 0 14.8 5M17.4 14.3C19.7 14.9 21.2 16.8 21.2 19.5';
/**
 * Four rounded squares, 6.5 on a side: they cover 4 to 10.5 and 13.5 to 20, which leaves a gap of
 * 3 and an equal margin of 4. Each piece opens with an absolute M and closes with Z, so they can
 * be joined without a separator.
 */
const more = [4, 13.5]
  .flatMap((x) =>
    [4, 13.5].map(
      (y) =>
        `M${x + 1.5} ${y}H${x + 5}A1.5 1.5 0 0 1 ${x + 6.5} ${y + 1.5}V${y + 5}A1.5 1.5 0 0 1 ${x + 5} ${y + 6.5}H${x + 1.5}A1.5 1.5 0 0 1 ${x} ${y + 5}V${y + 1.5}A1.5 1.5 0 0 1 ${x + 1.5} ${y}Z`,
    ),
  )
  .join('');

/**
 * Markup that comes later is painted over what comes before, so a disc has to precede the cross on
 * it. The `_a` entries repeat the path of their plain partner in white; change the shared
 * constant, not one entry, to keep a pair alike.
 */
export const common: Pictures = {
  logo_pn: picture(130, 130, mark(65, 65, 122)),
  arrow_left: sign('M19.5 12H4.5M11 5.5L4.5 12L11 18.5'),
  ic_back: sign('M15 4.5L7.5 12L15 19.5', tint.ink, 2.2),
  ic_cancel: sign(cross, tint.ink, 2),
  ic_close: picture(
    40,
    40,
    disc(20, 20, 18, tint.white) + line(cross, tint.ink, { size: 20, x: 10, y: 10, width: 2.4 }),
    3,
  ),
  ic_login_close: picture(
    30,
    30,
    disc(15, 15, 14, tint.mist) + line(cross, tint.rose, { size: 16, x: 7, y: 7, width: 2.6 }),
    3,
  ),
  ic_show_pass: sign(eye),
  ic_hide_pass: sign(`${eye}M4 4L20 20`),
  ic_search_session: sign('M10.5 17.5A7 7 0 1 0 10.5 3.5A7 7 0 0 0 10.5 17.5ZM15.8 15.8L20.5 20.5'),
  ic_share_image: sign(
    'M6.5 9.5A2.5 2.5 0 1 1 6.5 14.5A2.5 2.5 0 1 1 6.5 9.5M17 3.5A2.5 2.5 0 1 1 17 8.5A2.5 2.5 0 1 1 17 3.5M17 15.5A2.5 2.5 0 1 1 17 20.5A2.5 2.5 0 1 1 17 15.5M8.7 10.8L14.8 7.3M8.7 13.2L14.8 16.7',
  ),
  ic_selected_language: picture(24, 24, line(ring, tint.rose, { width: 2 }) + disc(12, 12, 5, tint.rose), 3),
  ic_unselected: sign(ring, '#B9B3BE', 2),
  ic_completed_activity: sign('M4.5 12.8L9.6 18L19.5 6.8', '#4CAF50', 3.2),
  ic_check_small: sign('M4.5 12.8L9.6 18L19.5 6.8', '#4CAF50', 3.2),
  ic_next_payment: sign('M4.5 12H19.5M13 5.5L19.5 12L13 18.5', tint.white, 2.2),
  down_arrow: sign('M5.5 9L12 15.5L18.5 9', tint.ink, 2.4),
  ic_up_arrow: sign('M5.5 15L12 8.5L18.5 15', tint.ink, 2.4),
  ic_question: sign(`${ring}M9.4 9.4A2.7 2.7 0 1 1 13.2 11.9C12.3 12.4 12 12.9 12 13.8M12 17V17.05`),
  book: sign(openBook),
  ic_learning_main: sign(openBook, tint.plum),
  ic_bottom_course: sign(programme, tint.plum),
  ic_bottom_course_a: sign(programme, tint.white),
  ic_bottom_home: sign(home, tint.plum),
  ic_bottom_home_a: sign(home, tint.white),
  ic_bottom_community: sign(people, tint.plum),
  ic_bottom_community_a: sign(people, tint.white),
  ic_bottom_more: sign(more, tint.plum),
  ic_bottom_more_a: sign(more, tint.white),
};
