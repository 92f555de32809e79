export interface Size {
  width: number;
  height: number;
}

export interface Frame extends Size {
  x: number;
  y: number;
}

const within = (value: number, min: number, max: number) =>
  Math.min(Math.max(value, min), Math.max(min, max));

/** Moves a frame as far as its bounds allow. */
export const moveFrame = (frame: Frame, dx: number, dy: number, bounds: Frame): Frame => ({
  ...frame,
  x: within(frame.x + dx, bounds.x, bounds.x + bounds.width - frame.width),
  y: within(frame.y + dy, bounds.y, bounds.y + bounds.height - frame.height),
});

const smallest = 60;

/** One axis of a frame whose near or far end is dragged: where it starts, and how long it is. */
function stretch(start: number, length: number, by: number, isNear: boolean, from: number, to: number) {
  const end = start + length;
  if (!isNear) return [start, within(end + by, start + smallest, to) - start] as const;
  const near = Math.max(from, Math.min(start + by, end - smallest));
  return [near, end - near] as const;
}

export const corners = ['top left', 'top right', 'bottom left', 'bottom right'] as const;
export type Corner = (typeof corners)[number];

/** Drags a corner; the opposite one stays. */
export function resizeFrame(frame: Frame, corner: Corner, dx: number, dy: number, bounds: Frame): Frame {
  const right = bounds.x + bounds.width;
  const bottom = bounds.y + bounds.height;
  const [x, width] = stretch(frame.x, frame.width, dx, corner.endsWith('left'), bounds.x, right);
  const [y, height] = stretch(frame.y, frame.height, dy, corner.startsWith('top'), bounds.y, bottom);
  return { x, y, width, height };
}

/** Where a picture lies that is shown whole in an area. */
export function fitted(picture: Size, area: Size): Frame {
  const scale = Math.min(area.width / picture.width, area.height / picture.height);
  const width = picture.width * scale;
  const height = picture.height * scale;
  return { x: (area.width - width) / 2, y: (area.height - height) / 2, width, height };
}

/** What a frame over the shown picture holds of the picture itself, in its own pixels. */
export function regionOf(frame: Frame, shown: Frame, picture: Size) {
  const scale = picture.width / shown.width;
  const originX = Math.round((frame.x - shown.x) * scale);
  const originY = Math.round((frame.y - shown.y) * scale);
  return {
    originX,
    originY,
    width: Math.min(Math.round(frame.width * scale), picture.width - originX),
    height: Math.min(Math.round(frame.height * scale), picture.height - originY),
  };
}
