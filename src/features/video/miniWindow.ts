/** What stays free at the edges of the app's window. */
const margin = 10;

export interface Size {
  width: number;
  height: number;
}

/** The size of the small window for a picture of this shape (its width over its height). */
export function computeSize(aspect: number, app: Size): Size {
  let width = Math.max(Math.min(Math.round(0.55 * app.width), 320), 150);
  let height = Math.round(width / aspect);
  const highest = Math.round(0.45 * app.height);
  if (height > highest) [width, height] = [Math.round(highest * aspect), highest];
  width = Math.min(width, app.width - 2 * margin);
  height = Math.min(height, app.height - 2 * margin);
  return height < 90 ? { width: Math.round(90 * aspect), height: 90 } : { width, height };
}

export interface Place {
  x: number;
  y: number;
}

export const bottomRightPosition = (size: Size, app: Size): Place => ({
  x: app.width - size.width - margin,
  y: app.height - size.height - margin,
});

/** The nearest place that is wholly inside the app's window. */
export function clampToBounds({ x, y }: Place, size: Size, app: Size): Place {
  const last = bottomRightPosition(size, app);
  return { x: Math.max(Math.min(x, last.x), margin), y: Math.max(Math.min(y, last.y), margin) };
}
