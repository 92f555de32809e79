/*
 * Draws the pictures of the home page and computes the frames of one moving banner. Small helpers
 * fix the layout of a kind of picture, such as a contact button, tool tile, card or page banner,
 * so that its entries differ only in colours and contents. What they are handed is bare markup;
 * `picture` or `scene` wraps it at the end. The still pictures go out as `home`. The banner goes
 * out apart, as `moving`, since it is a size with a list of frames and not a single picture.
 */
import { picture, type Pictures } from '../picture';
import { couple, hills, scene } from '../scenery';
import { at, bloom, box, disc, emoji, glint, heart, line, tint } from '../shapes';

/** A small sign in one colour, drawn at three times its size. */
const sign = (d: string, colour: string = tint.ink, width?: number) =>
  picture(24, 24, line(d, colour, { width }), 3);

/** A round button for a way to reach someone. */
const contact = (ground: string, d: string) =>
  picture(40, 40, disc(20, 20, 20, ground) + line(d, tint.white, { size: 22, x: 9, y: 9, width: 2 }), 3);

/**
 * Written on the 24 field like the other signs. `contact` draws it 22 large from 9, so its middle
 * falls on 9 + 22 / 2 = 20, the centre of the round button.
 */
const phone =
  'M7.5 3.8L9.8 3.8L11.2 8L9.2 9.6A11.5 11.5 0 0 0 14.4 14.8L16 12.8L20.2 14.2V16.5A3.4 3.4 0 0 1 16.6 20C9.8 19.6 4.4 14.2 4 7.4A3.4 3.4 0 0 1 7.5 3.8Z';

/** A tile of the tool strip. */
const tool = (ground: string, inner: string) =>
  scene(ground, bloom(45, 45, 52, tint.white, 0.5) + inner, 90, 90, 16);

/** A card that leads to another page of what we offer. */
const card = (ground: string, back: string, front: string) =>
  scene(ground, bloom(150, 30, 62, tint.white, 0.5) + hills(78, back, front, 170, 110), 170, 110, 16);

/** The head of such a page: its title stands on the left. */
const banner = (ground: string, who: string, things: [string, string]) =>
  scene(
    ground,
    bloom(250, 75, 104, tint.white, 0.5) +
      disc(254, 78, 54, tint.white, 0.85) +
      who +
      emoji(things[0], 198, 36, 32) +
      emoji(things[1], 306, 118, 30) +
      bloom(0, 150, 46, tint.white, 0.4),
    330,
    150,
    0,
  );
/**
 * Placed for `banner` alone: it shares x = 254 with the white disc there, so moving that disc
 * means moving this and `pair` too.
 */
const mother = emoji('pregnant-woman-medium', 254, 80, 92);
/**
 * Takes the mother's place in the banners for planners; a little smaller and lower, on the same
 * axis.
 */
const pair = couple(254, 88, 82);
/**
 * The order counts: `banner` puts the first thing at the upper left of the figure and the second
 * at its lower right. The tuple type is needed because a plain array of strings would not be
 * accepted there. Both banners of a page share one list, so they differ in the figure alone.
 */
const workshopThings: [string, string] = ['laptop', 'speech-balloon'];
const problemThings: [string, string] = ['light-bulb', 'herb'];
const toolThings: [string, string] = ['spiral-calendar', 'droplet'];

/**
 * In `review_rating` the distance from the middle star sets height and size: the outer stars stand
 * at y = 102 with size 26, the middle one at 112 with size 34, so the row hangs in a shallow
 * curve. In `BackGround_Gird` each line is 1 thick and starts at d - 0.5, which centres it on d. A
 * card's three colours go from ground to back hill to front hill, each darker than the last.
 * `swap` recolours an emoji by its own colour values, so its keys must match those in the drawing.
 */
export const home: Pictures = {
  menu: sign('M4 7H20M4 12H15M4 17H20', tint.ink, 2.2),
  language_translation: sign(
    'M3.5 5.5H13.5M8.5 3.5V5.5M11.5 5.5C11 9.5 8 13 4 14.5M5.5 8.5C6.5 11 9 13.5 12 14.5M11.5 20.5L16 10L20.5 20.5M13 17H19',
  ),
  notification_bing: sign(
    'M12 3.5A5.8 5.8 0 0 1 17.8 9.3C17.8 14 19.8 15 19.8 16.8H4.2C4.2 15 6.2 14 6.2 9.3A5.8 5.8 0 0 1 12 3.5ZM9.6 19.5A2.6 2.6 0 0 0 14.4 19.5',
  ),
  ic_shop: sign('M5 8H19L20 20.5H4ZM8.5 10.5V7A3.5 3.5 0 0 1 15.5 7V10.5'),
  arrow_right: sign('M9 5.5L15.5 12L9 18.5', tint.ink, 2.4),
  ic_day_lock: sign(
    'M6.5 10.5H17.5A1.5 1.5 0 0 1 19 12V18.5A1.5 1.5 0 0 1 17.5 20H6.5A1.5 1.5 0 0 1 5 18.5V12A1.5 1.5 0 0 1 6.5 10.5ZM8 10.5V7.5A4 4 0 0 1 16 7.5V10.5',
    tint.plum,
    2.2,
  ),
  ic_inter_archer: picture(32, 32, emoji('bullseye', 16, 16, 32), 3),
  ic_mother: picture(20, 20, emoji('pregnant-woman-medium', 10, 10, 20), 3),
  ic_sparkles: picture(12, 12, emoji('sparkles', 6, 6, 12), 3),
  ic_whatsapp: contact(
    '#3DBE6B',
    `M4 20L5.3 16A8.5 8.5 0 1 1 8.4 19ZM9 8.5C8.6 12 12 15.4 15.5 15L15.8 13.4L14 12.6L13 13.5A5 5 0 0 1 10.5 11L11.4 10L10.6 8.2Z`,
  ),
  ic_email: contact(
    tint.coral,
    'M4.5 6H19.5A1 1 0 0 1 20.5 7V17A1 1 0 0 1 19.5 18H4.5A1 1 0 0 1 3.5 17V7A1 1 0 0 1 4.5 6ZM4 6.8L12 13L20 6.8',
  ),
  ic_call: contact('#678DC2', phone),

  baby_one: picture(
    70,
    80,
    disc(35, 44, 32, tint.white, 0.85) +
      emoji('baby-medium', 35, 44, 56) +
      heart(58, 14, 15, tint.rose, { turn: 14 }) +
      heart(46, 7, 8, tint.blush),
  ),
  ic_write_quest: picture(
    70,
    80,
    disc(35, 44, 32, tint.white, 0.85) +
      emoji('love-letter', 33, 46, 48) +
      emoji('pencil', 52, 26, 26) +
      heart(16, 22, 11, tint.rose, { turn: -14 }),
  ),
  BackGround_Gird: scene(
    tint.snow,
    [15, 30, 45, 60, 75, 90]
      .map((d) => box(d - 0.5, 0, 1, 106, 0, tint.petal, 0.6) + box(0, d - 0.5, 100, 1, 0, tint.petal, 0.6))
      .join('') + bloom(50, 53, 50, tint.petal, 0.55),
    100,
    106,
    18,
  ),
  Planner_banner: scene(
    '#FFF0DC',
    bloom(286, 74, 112, tint.honey, 0.35) +
      disc(286, 80, 56, tint.white, 0.85) +
      couple(286, 88, 84) +
      bloom(8, 150, 40, tint.peach, 0.4) +
      emoji('red-apple', 226, 132, 26) +
      emoji('running-shoe', 322, 134, 26) +
      glint(226, 30, 8, tint.amber),
    345,
    155,
    24,
  ),
  review_rating: scene(
    tint.cream,
    bloom(120, 66, 92, tint.honey, 0.4) +
      emoji('smiling-face-with-hearts', 120, 62, 74) +
      [44, 82, 120, 158, 196]
        .map((x, i) => emoji('star', x, 112 + Math.abs(i - 2) * -5, 26 + (2 - Math.abs(i - 2)) * 4))
        .join(''),
    240,
    140,
    20,
  ),

  ic_landing_problem: card('#FFE3D6', '#FFD2BD', '#FFC3A8'),
  ic_landing_tools: card('#DDF2E6', '#C4E8D3', '#AADDBF'),
  ic_landing_workshop: card('#EDE3F9', '#DDCBF3', '#CDB5EC'),
  ic_landing_pnplan: card('#FFE1E9', '#FFC9D6', '#FFB3C6'),
  ic_landing_explore: card('#FFF0CC', '#FFE3A3', '#FFD77D'),
  ic_problem_m: picture(44, 44, emoji('woman-getting-massage-medium', 22, 22, 44)),
  ic_tool_m: picture(44, 44, emoji('toolbox', 22, 22, 44)),
  ic_workshop_m: picture(44, 44, emoji('woman-teacher-medium', 22, 22, 44)),
  ic_pnplan_m: picture(44, 44, emoji('spiral-calendar', 22, 22, 44)),
  ic_explore_m: picture(44, 44, emoji('compass', 22, 22, 44)),
  ic_crown: picture(14, 14, emoji('crown', 7, 7, 14), 3),
  ic_workshop_banner_lan_pregnant: banner('#EDE3F9', mother, workshopThings),
  ic_workshop_banner_lan_planner: banner('#EDE3F9', pair, workshopThings),
  ic_prob_banner_lan_pregnant: banner('#FFE3D6', mother, problemThings),
  ic_prob_banner_lan_planner: banner('#FFE3D6', pair, problemThings),
  ic_tool_banner_lan_pregnant: banner('#DDF2E6', mother, toolThings),
  ic_tools_banner_lan_planner: banner('#DDF2E6', pair, toolThings),

  lan_preg_tracker: tool(
    '#FAD3DD',
    emoji('pregnant-woman-medium', 38, 48, 62) + emoji('spiral-calendar', 67, 28, 28),
  ),
  lan_babysize: tool('#D5F0DF', emoji('baby-medium', 40, 46, 58) + emoji('straight-ruler', 68, 62, 32)),
  lan_stepcounter: tool(
    '#FBD9CB',
    emoji('running-shoe', 42, 50, 54) + emoji('footprints', 68, 26, 26, { swap: { '#533566': '#D17262' } }),
  ),
  lan_watercounter: tool('#CFE6FA', emoji('tumbler-glass', 42, 50, 56) + emoji('droplet', 68, 26, 28)),
  lan_babybumps: tool('#E5D6F6', emoji('pregnant-woman-medium', 36, 46, 58) + emoji('camera', 66, 62, 32)),
  lan_omchanter: tool('#FFE9B8', emoji('om', 45, 45, 62, { swap: { '#8d65c5': 'none', '#fff': '#FF6600' } })),
  lan_ovulation: tool('#F6D3E6', emoji('spiral-calendar', 42, 48, 56) + emoji('growing-heart', 66, 26, 28)),
  lan_games: tool('#CDEFF1', emoji('puzzle-piece', 36, 40, 48) + emoji('game-die', 62, 60, 36)),
  lan_bellysize: tool(
    '#FFE3D6',
    emoji('pregnant-woman-medium', 45, 46, 64) +
      at(
        0,
        0,
        `<path d="M20 58C32 66 52 66 63 57" fill="none" stroke="${tint.honey}" stroke-width="6" stroke-linecap="round"/><path d="M26 59V63M33 61V65M40 62V66M47 62V66M54 60V64" stroke="${tint.ink}" stroke-width="1"/>`,
      ),
  ),
  lan_healthhub: tool('#D9E4F6', emoji('stethoscope', 42, 48, 54) + heart(66, 28, 24, tint.rose)),
};

/** The banner of a video: a mother, hearts that rise, and a play button that breathes. */
function videoBanner(time: number) {
  // Swings from 0 at time 0 to 1 at 0.5 and back to 0 at 1; a quarter of the way it is 0.5.
  // Beginning and end agree in value and in speed, so the loop shows no jerk.
  const wave = (1 - Math.cos(time * 2 * Math.PI)) / 2;
  // The two hearts are half a round apart, so one is midway up when the other starts. The same
  // number also shifts the second 12 to the right.
  const rising = [0, 0.5].map((start) => {
    // The remainder sends a heart back to the bottom once it has passed the top: at time 0.75 the
    // second one is at 0.25. After a full round both are where they began.
    const way = (time + start) % 1;
    // A heart climbs from y = 82 to 16 and is largest, 10, halfway. Its opacity rises over the
    // first third and falls over the last, reaching 0 at both ends, which hides the leap from top
    // to bottom. At `way` 0.25 it stands at 65.5 with size 9.5 and opacity 0.75.
    return heart(112 + start * 24, 82 - way * 66, 8 + 8 * way * (1 - way), tint.rose, {
      opacity: Math.min(1, 3 * way, 3 * (1 - way)),
    });
  });
  // Painted from back to front. With `wave` the blossom behind the button grows from 44 to 52 and
  // the disc from 24 to 26, while the white triangle keeps its size and so stays inside the disc.
  return (
    box(0, 0, 320, 100, 0, tint.mist) +
    bloom(62, 52, 74, tint.petal, 0.8) +
    disc(62, 52, 40, tint.white) +
    emoji('pregnant-woman-medium', 62, 52, 68) +
    rising.join('') +
    bloom(236, 50, 44 + wave * 8, tint.white, 0.7) +
    disc(236, 50, 24 + wave * 2, tint.rose) +
    `<path d="M229 39L247 50L229 61Z" fill="${tint.white}" stroke="${tint.white}" stroke-width="3" stroke-linejoin="round"/>`
  );
}

/**
 * The times run from 0 to 15/16. Time 1 would give the same picture as time 0, and adding it would
 * make the loop pause for a frame. Width and height must match the 320 by 100 ground that
 * `videoBanner` draws, as the frames are bare markup without a size of their own.
 */
export const moving = {
  GIF1E: { width: 320, height: 100, frames: Array.from({ length: 16 }, (_, i) => videoBanner(i / 16)) },
};
