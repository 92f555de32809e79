import { outlines, type Outline } from './outlines';
import { svg } from './shapes';

/** A value that stays, or its values by frame. */
type Moving<T> = T | Record<number, T>;

/** A part of an animation: a drawing made around (0, 0), and how it moves. Sizes and opacity are in percent. */
export type Part = {
  name: string;
  art: string;
  place?: Moving<[x: number, y: number]>;
  size?: Moving<number>;
  turn?: Moving<number>;
  opacity?: Moving<number>;
  from?: number;
  to?: number;
};

export type Animation = {
  width: number;
  height: number;
  /** Length of the drawn parts in frames, 30 a second. */
  frames: number;
  /** How often they follow one another. */
  rounds?: number;
  /** From the lowest to the uppermost. */
  parts: Part[];
};

const round = (value: number, digits = 1) => Number(value.toFixed(digits));

/** Writes a property; between its frames it eases in and out. */
function property<T extends number | [number, number]>(
  value: Moving<T>,
  write: (value: T) => number | number[],
) {
  if (typeof value === 'number' || Array.isArray(value)) return fixed(write(value as T));
  const keys = Object.entries(value as Record<number, T>);
  const ease = { i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } };
  return {
    a: 1,
    k: keys.map(([frame, v], i) => ({
      t: Number(frame),
      s: [write(v)].flat(),
      ...(i < keys.length - 1 ? ease : {}),
    })),
  };
}

const fixed = <T>(k: T) => ({ a: 0, k });

function paint({ contours, colour, opacity, stroke, evenOdd }: Outline) {
  const c = fixed([1, 3, 5].map((i) => round(parseInt(colour.slice(i, i + 2), 16) / 255, 3)).concat(1));
  const o = fixed(round(opacity * 100));
  return {
    ty: 'gr',
    it: [
      ...contours.map(({ knots, closed }) => ({
        ty: 'sh',
        ks: fixed({
          c: closed,
          v: knots.map(({ at: [x, y] }) => [round(x, 2), round(y, 2)]),
          i: knots.map(({ at: [x, y], before }) => [round(before[0] - x, 2), round(before[1] - y, 2)]),
          o: knots.map(({ at: [x, y], after }) => [round(after[0] - x, 2), round(after[1] - y, 2)]),
        }),
      })),
      stroke
        ? { ty: 'st', c, o, w: fixed(round(stroke, 2)), lc: 2, lj: 2 }
        : { ty: 'fl', c, o, r: evenOdd ? 2 : 1 },
      { ty: 'tr', p: fixed([0, 0]), a: fixed([0, 0]), s: fixed([100, 100]), r: fixed(0), o: fixed(100) },
    ],
  };
}

function layer(
  { name, art, place = [0, 0], size = 100, turn = 0, opacity = 100, from = 0, to }: Part,
  ind: number,
  frames: number,
) {
  return {
    ty: 4,
    nm: name,
    ind,
    ddd: 0,
    sr: 1,
    st: 0,
    bm: 0,
    ao: 0,
    ip: from,
    // a player may rest on the frame after the last
    op: to ?? frames + 1,
    ks: {
      o: property(opacity, (v) => v),
      r: property(turn, (v) => v),
      p: property<[number, number]>(place, ([x, y]) => [x, y, 0]),
      a: fixed([0, 0, 0]),
      s: property(size, (v) => [v, v, 100]),
    },
    // the first shape of a layer lies on top
    shapes: outlines(svg(1, 1, art))
      .map(paint)
      .reverse(),
  };
}

/** The animation as Lottie data, made of vector shapes alone. */
export function lottie({ width, height, frames, rounds = 1, parts }: Animation) {
  const layers = parts.map((part, i) => layer(part, parts.length - i, frames)).reverse();
  const frame = { v: '5.7.4', fr: 30, ip: 0, op: frames * rounds, w: width, h: height, nm: '', ddd: 0 };
  if (rounds === 1) return { ...frame, assets: [], layers };
  return {
    ...frame,
    assets: [{ id: 'round', layers }],
    layers: Array.from({ length: rounds }, (_, i) => ({
      ty: 0,
      nm: `round ${i + 1}`,
      ind: i + 1,
      refId: 'round',
      ddd: 0,
      sr: 1,
      bm: 0,
      ao: 0,
      st: i * frames,
      ip: i * frames,
      op: (i + 1) * frames + (i === rounds - 1 ? 1 : 0),
      w: width,
      h: height,
      ks: { o: fixed(100), r: fixed(0), p: fixed([0, 0, 0]), a: fixed([0, 0, 0]), s: fixed([100, 100, 100]) },
    })),
  };
}
