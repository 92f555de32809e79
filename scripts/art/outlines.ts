/*
 * Reduces an SVG to curves that need no further transform. Resvg first rewrites the drawing in
 * simpler tags; outlines then walks through these with a stack that holds the matrix and opacity
 * of the open groups, and trace applies the matrix while it reads a path. Tags other than svg,
 * defs, g and path throw, so a drawing fails loudly rather than losing a piece.
 */
import { Resvg } from '@resvg/resvg-js';

type Point = [x: number, y: number];

/** A closed or open run of cubic curves; each knot holds the handle before it, itself and the handle after it. */
export type Contour = { knots: { before: Point; at: Point; after: Point }[]; closed: boolean };

export type Outline = {
  contours: Contour[];
  colour: string;
  opacity: number;
  /** Width of the line; without it the outline is filled. */
  stroke?: number;
  evenOdd: boolean;
};

type Matrix = [number, number, number, number, number, number];

/**
 * The second matrix acts on a point first. A move by 10 times a doubling gives [2, 0, 0, 2, 10,
 * 0], which takes x 3 to 16; the other order would give 26.
 */
const times = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];

/**
 * Skips letters and brackets, so it reads both a path's values and the six numbers of a matrix.
 * Text without numbers gives an empty list.
 */
const numbers = (text: string) => (text.match(/-?[\d.]+(?:e-?\d+)?/g) ?? []).map(Number);

/** The drawing as plain outlines in painting order, every transform applied. */
export function outlines(svg: string): Outline[] {
  const plain = new Resvg(svg).toString();
  const found: Outline[] = [];
  const stack: { matrix: Matrix; opacity: number }[] = [{ matrix: [1, 0, 0, 1, 0, 0], opacity: 1 }];
  for (const [, closing, tag, rest = ''] of plain.matchAll(/<(\/?)([a-zA-Z]+)([^>]*)>/g)) {
    const above = stack.at(-1) ?? { matrix: [1, 0, 0, 1, 0, 0] as Matrix, opacity: 1 };
    const attribute = (name: string) => new RegExp(`\\s${name}="([^"]*)"`).exec(rest)?.[1];
    const own = attribute('transform');
    const here = {
      matrix: own ? times(above.matrix, numbers(own) as Matrix) : above.matrix,
      opacity: above.opacity * Number(attribute('opacity') ?? 1),
    };
    if (tag === 'g') {
      // A group that closes itself has no closing tag to pop it, so it must not be pushed.
      if (closing) stack.pop();
      else if (!rest.endsWith('/')) stack.push(here);
    } else if (tag === 'path') {
      const fill = attribute('fill') ?? '#000000';
      const stroke = attribute('stroke') ?? 'none';
      const contours = trace(attribute('d') ?? '', here.matrix);
      const evenOdd = attribute('fill-rule') === 'evenodd';
      if (fill !== 'none')
        found.push({
          contours,
          colour: fill,
          opacity: here.opacity * Number(attribute('fill-opacity') ?? 1),
          evenOdd,
        });
      // Added after the fill, so that the line lies over it; both share the same contours.
      if (stroke !== 'none') {
        const [a, b, c, d] = here.matrix;
        // One width can't follow uneven scaling, so it grows by the root of the area's change:
        // scales of 2 and 8 make a width of 3 into 12.
        const width = Number(attribute('stroke-width') ?? 1) * Math.sqrt(Math.abs(a * d - b * c));
        found.push({
          contours,
          colour: stroke,
          opacity: here.opacity * Number(attribute('stroke-opacity') ?? 1),
          evenOdd,
          stroke: width,
        });
      }
    } else if (tag !== 'svg' && tag !== 'defs') throw new Error(`An animation can't hold <${tag}>`);
  }
  return found;
}

/** Reads a path of absolute M, L, C, Q and Z. */
function trace(d: string, [a, b, c, e, x0, y0]: Matrix): Contour[] {
  const contours: Contour[] = [];
  for (const [, command, values = ''] of d.matchAll(/([MLCQZ])([^MLCQZ]*)/g)) {
    const flat = numbers(values);
    const points = flat.flatMap((x, i): Point[] =>
      i % 2 ? [] : [[a * x + c * (flat[i + 1] ?? 0) + x0, b * x + e * (flat[i + 1] ?? 0) + y0]],
    );
    const contour = contours.at(-1);
    const last = contour?.knots.at(-1);
    const end = points.at(-1);
    if (command === 'M' && end)
      contours.push({ knots: [{ before: end, at: end, after: end }], closed: false });
    else if (!contour || !last) continue;
    else if (command === 'Z') {
      contour.closed = true;
      // When the path has already returned to its start, the two knots become one that keeps the
      // last handle; otherwise a side of no length would remain.
      const first = contour.knots[0];
      if (
        first &&
        contour.knots.length > 1 &&
        Math.hypot(first.at[0] - last.at[0], first.at[1] - last.at[1]) < 0.01
      ) {
        first.before = last.before;
        contour.knots.pop();
      }
    } else if (end) {
      // Makes a quadratic curve cubic by going two thirds of the way to its control point. From 0
      // to 6 with control 3, the handles are 2 and 4.
      const toward = ([fx, fy]: Point, [tx, ty]: Point): Point => [
        fx + (2 / 3) * (tx - fx),
        fy + (2 / 3) * (ty - fy),
      ];
      // A line has only its end point, so both names fall back to it and its handles stay on the
      // knots.
      const [one = end, two = end] = points;
      if (command === 'C') last.after = one;
      if (command === 'Q') last.after = toward(last.at, one);
      contour.knots.push({
        before: command === 'C' ? two : command === 'Q' ? toward(end, one) : end,
        at: end,
        after: end,
      });
    }
  }
  return contours;
}
