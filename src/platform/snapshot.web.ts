/*
 * Paints a view onto a canvas by walking its elements, and gives an object URL of the result.
 * `snapshot` sets up the canvas so that window coordinates can be used as they are; `draw` then
 * goes through the tree, parents before children, and hands each element's background image to
 * `drawPicture` and each text node to `drawText`. All of them share one context, so its opacity
 * and clip must be put right between the steps. Other styling, such as background colours and
 * borders, is not drawn.
 */
import type { View } from 'react-native';

/** Where a picture lies that covers its frame or fits into it, as its style says. */
function placed(picture: HTMLImageElement, frame: DOMRect, size: string) {
  const across = frame.width / picture.naturalWidth;
  const down = frame.height / picture.naturalHeight;
  // A picture of 200 by 100 in a frame of 100 by 100 gives 0.5 across and 1 down. 'contain' takes
  // 0.5: 100 by 50, moved 25 down. Any other size takes 1: 200 by 100, moved 50 to the left, and
  // the clip cuts off what hangs over.
  const scale = size === 'contain' ? Math.min(across, down) : Math.max(across, down);
  const width = picture.naturalWidth * scale;
  const height = picture.naturalHeight * scale;
  return [frame.x + (frame.width - width) / 2, frame.y + (frame.height - height) / 2, width, height] as const;
}

async function drawPicture(context: CanvasRenderingContext2D, element: Element, style: CSSStyleDeclaration) {
  // Only a single quoted `url("…")` is drawn; 'none' and gradients don't match and leave the
  // element without a picture.
  const source = /^url\("(.+)"\)$/.exec(style.backgroundImage)?.[1];
  if (!source) return;
  const picture = new Image();
  picture.src = source;
  // An image that isn't decoded yet would draw nothing. If decoding fails, the whole snapshot is
  // rejected.
  await picture.decode();
  const frame = element.getBoundingClientRect();
  // The clip would otherwise stay on the shared context and cut off everything drawn later.
  context.save();
  context.beginPath();
  context.rect(frame.x, frame.y, frame.width, frame.height);
  context.clip();
  context.drawImage(picture, ...placed(picture, frame, style.backgroundSize));
  context.restore();
}

/** Draws a text line by line, as the browser has broken it. */
function drawText(context: CanvasRenderingContext2D, node: Text, style: CSSStyleDeclaration) {
  const lines = new Map<number, { text: string; x: number }>();
  const range = document.createRange();
  let at = 0;
  // This goes by code points, while a range counts UTF-16 units: an emoji may move `at` on by 2.
  for (const letter of node.data) {
    range.setStart(node, at);
    range.setEnd(node, (at += letter.length));
    const { top, left, width } = range.getBoundingClientRect();
    const line = lines.get(top) ?? { text: '', x: left };
    // Letters with the same top make one line, which starts at the x of its first visible letter.
    // Those without width, such as collapsed spaces, are left out.
    if (width > 0) lines.set(top, { ...line, text: line.text + letter });
  }
  context.font = `${style.fontWeight} ${style.fontSize} ${style.fontFamily}`;
  context.letterSpacing = style.letterSpacing === 'normal' ? '0px' : style.letterSpacing;
  context.fillStyle = style.color;
  for (const [top, { text, x }] of lines)
    context.fillText(text, x, top + context.measureText(text).fontBoundingBoxAscent);
}

async function draw(context: CanvasRenderingContext2D, element: Element, above = 1) {
  const style = getComputedStyle(element);
  // Opacity multiplies down the tree: 0.5 inside 0.5 is drawn at 0.25. At 0 the whole branch is
  // skipped, as no child could be seen.
  const opacity = above * Number(style.opacity);
  if (opacity === 0) return;
  context.globalAlpha = opacity;
  await drawPicture(context, element, style);
  for (const child of Array.from(element.childNodes)) {
    // The child before may have left its own opacity on the context.
    context.globalAlpha = opacity;
    if (child instanceof Text) drawText(context, child, style);
    else if (child instanceof Element) await draw(context, child, opacity);
  }
}

/** A picture of the pictures and texts in a view, as they stand. */
export async function snapshot(view: View, format: 'png' | 'jpg'): Promise<string> {
  const element = view as unknown as HTMLElement;
  const { x, y, width, height } = element.getBoundingClientRect();
  // At least two canvas pixels go to each CSS pixel, so a view 100 wide gives a canvas 200 wide
  // even on a plain screen.
  const density = Math.max(2, devicePixelRatio);
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width * density);
  canvas.height = Math.round(height * density);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('No canvas');
  context.scale(density, density);
  // Moves the view's corner to the canvas's origin, wherever the page is scrolled to.
  context.translate(-x, -y);
  await draw(context, element);
  const type = format === 'png' ? 'image/png' : 'image/jpeg';
  const picture = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, 1));
  if (!picture) throw new Error('No picture');
  // The URL holds the picture in memory until it is revoked or the page goes; whoever receives it
  // has it to release.
  return URL.createObjectURL(picture);
}
