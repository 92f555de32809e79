// The wheel's geometry: the month goes once around, clockwise from the top. `month` is the number of its days.

export const size = 325;
export const centre = 160;
export const ringRadius = 116.25;
const labelRadius = 142.5;
/** A touch counts from here outward; further in stand the texts. */
const innerRadius = 105;

function pointOf(position: number, month: number, radius: number) {
  const angle = (2 * Math.PI * position) / month - Math.PI / 2;
  return { x: centre + radius * Math.cos(angle), y: centre + radius * Math.sin(angle) };
}

export function arcOf(day: number, month: number): string {
  const [from, to] = [pointOf(day, month, ringRadius), pointOf(day + 1, month, ringRadius)];
  return `M ${from.x} ${from.y} A ${ringRadius} ${ringRadius} 0 0 1 ${to.x} ${to.y}`;
}

/** Where a day's number stands. */
export const labelOf = (day: number, month: number) => pointOf(day + 0.5, month, labelRadius);

/** The day that lies nearest to a touch; none for a touch in the middle. */
export function dayAt(x: number, y: number, month: number): number | null {
  if (Math.hypot(x - centre, y - centre) < innerRadius) return null;
  const turn = (Math.atan2(x - centre, centre - y) / (2 * Math.PI) + 1) % 1;
  return Math.floor(turn * month) || month;
}
