/*
 * Draws the pictures for drinking water and counting steps, with a sudoku icon and a music poster
 * among them. `glass` returns bare markup for a tumbler filled to a level; entries use it
 * directly, add a pencil to it, or pass it through `cup`, which shrinks it. `cup` moves the point
 * 30, 58 to the origin, scales, and moves it back, so glasses of different sizes stand on one
 * line. At 0.6 the rim goes from y = 6 to 58 - 52 * 0.6 = 26.8, while the foot hardly moves.
 */
import { picture, type Pictures } from '../picture';
import { at, box, disc, emoji, glint, tint } from '../shapes';

/**
 * Serves as clip, as fill and as outline, so the three always agree. The rim is 44 wide at y = 6,
 * and the foot ends at 58.5 with rounded corners.
 */
const tumbler = 'M8 6H52L46.5 55A4 4 0 0 1 42.5 58.5H17.5A4 4 0 0 1 13.5 55Z';

/** A glass with water up to `level`, from 0 to 1; its middle stays calm, so that a number can stand on it. */
const glass = (level: number) => {
  // y grows downwards, so a fuller glass has a smaller `top`: 56 at level 0, 19.2 at 0.8 and 10 at
  // 1, which still lies below the rim at 6.
  const top = 56 - 46 * level;
  // The level is part of the clip's id, so glasses of different levels keep apart even within one
  // document. The water is drawn across the full 60 and down to 60, and the clip cuts it to the
  // glass. The lighter band follows the same wave, from 4 to 8 below the surface. The outline
  // comes last so that it covers the cut edges.
  return (
    `<defs><clipPath id="glass${level}"><path d="${tumbler}"/></clipPath></defs>` +
    `<path d="${tumbler}" fill="${tint.air}"/>` +
    `<g clip-path="url(#glass${level})"><path fill="#8FD3F0" d="M0 ${top}Q15 ${top - 4} 30 ${top}T60 ${top}V60H0Z"/>` +
    `<path fill="#BFE8F8" d="M0 ${top + 4}Q15 ${top} 30 ${top + 4}T60 ${top + 4}V${top + 8}Q45 ${top + 12} 30 ${top + 8}T0 ${top + 8}Z"/></g>` +
    `<path d="${tumbler}" fill="none" stroke="#3BA4C4" stroke-width="2.4" stroke-linejoin="round"/>`
  );
};

/** A cup for each size: the larger, the taller it stands. */
const cup = (size: number) =>
  picture(60, 60, at(30, 58, `<g transform="scale(${size}) translate(-30 -58)">${glass(0.7)}</g>`), 3);

/**
 * The sudoku tiles are 17 wide and 19.5 apart: they start at 7, 26.5 and 46, and the last ends at
 * 63, as far from the board's edge as the first. The dots use the tiles' middles, such as 7 + 8.5
 * = 15.5. A tile's colour comes from (x + 2y) % 4, always 0 to 3 and so within the list of four; x
 * = 2, y = 1 gives 0, petal.
 */
export const goodies: Pictures = {
  drop: picture(100, 100, emoji('droplet', 50, 50, 92) + glint(72, 26, 8, tint.white, 0.9), 3),
  glass: picture(60, 60, glass(0.8), 3),
  step: picture(100, 100, emoji('running-shoe', 50, 50, 88), 2),
  musicposter: picture(
    100,
    100,
    box(0, 0, 100, 100, 0, tint.petal) +
      disc(50, 50, 38, tint.white, 0.6) +
      emoji('lotus', 46, 58, 54) +
      emoji('musical-notes', 72, 28, 28),
    3,
  ),
  ic_sudoku: picture(
    70,
    70,
    box(3, 3, 64, 64, 12, tint.white) +
      [0, 1, 2]
        .flatMap((y) =>
          [0, 1, 2].map((x) =>
            box(
              7 + 19.5 * x,
              7 + 19.5 * y,
              17,
              17,
              4,
              [tint.petal, tint.sky, tint.mint, tint.honey][(x + 2 * y) % 4]!,
            ),
          ),
        )
        .join('') +
      [
        [15.5, 15.5],
        [35, 15.5],
        [35, 35],
        [15.5, 54.5],
        [54.5, 54.5],
      ]
        .map(([x, y]) => disc(x!, y!, 4.5, tint.ink))
        .join(''),
    3,
  ),
  wateremoji: picture(40, 40, emoji('droplet', 20, 20, 38), 3),
  Cup100: cup(0.6),
  Cup150: cup(0.7),
  Cup200: cup(0.8),
  Cup250: cup(0.9),
  Cup300: cup(1),
  CupCustomize: picture(60, 60, glass(0.5) + emoji('pencil', 44, 20, 28), 3),
  water_tips: picture(24, 24, emoji('light-bulb', 12, 12, 23), 3),
  water_achievement: picture(
    140,
    140,
    disc(70, 70, 66, tint.air) +
      emoji('trophy', 70, 68, 92) +
      emoji('droplet', 104, 104, 34) +
      glint(30, 40, 9, tint.honey),
    2,
  ),
  step_achievement: picture(
    140,
    140,
    disc(70, 70, 66, tint.petal) +
      emoji('trophy', 70, 64, 92) +
      emoji('running-shoe', 102, 104, 44) +
      glint(30, 40, 9, tint.honey),
    2,
  ),
  notificationVector: picture(
    250,
    250,
    disc(125, 125, 112, tint.air) +
      disc(125, 125, 84, tint.white, 0.8) +
      emoji('bell-with-slash', 125, 120, 112) +
      emoji('droplet', 196, 184, 44) +
      emoji('droplet', 54, 72, 28),
    2,
  ),
};
