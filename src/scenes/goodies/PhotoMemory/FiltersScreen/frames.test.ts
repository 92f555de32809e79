/*
 * Checks the crop arithmetic: fitting, moving, resizing and converting back to picture pixels.
 */
import { fitted, moveFrame, regionOf, resizeFrame } from './frames';

const picture = { width: 1200, height: 1600 };
/**
 * The scale is the smaller of 360/1200 and 600/1600, so 0.3: the picture is 360 by 480, and the
 * 120 left over put 60 above it.
 */
const shown = fitted(picture, { width: 360, height: 600 });

test('a cropped part is what the frame shows of the picture, and never more than there is', () => {
  expect(shown).toEqual({ x: 0, y: 60, width: 360, height: 480 });
  expect(regionOf(shown, shown, picture)).toEqual({ originX: 0, originY: 0, ...picture });
  const dragged = resizeFrame(shown, 'top left', 90, 120, shown);
  expect(regionOf(dragged, shown, picture)).toEqual({ originX: 300, originY: 400, width: 900, height: 1200 });
  expect(resizeFrame(dragged, 'top left', -500, -500, shown)).toEqual(shown);
  expect(resizeFrame(shown, 'bottom right', -900, -900, shown)).toEqual({ ...shown, width: 60, height: 60 });
});

// In the second move y is held at 60 + 480 - 100 = 440.
test('a frame stops at its bounds on one axis and goes on along the other', () => {
  const frame = { x: 10, y: 70, width: 100, height: 100 };
  expect(moveFrame(frame, -50, 20, shown)).toEqual({ ...frame, x: 0, y: 90 });
  expect(moveFrame(frame, 20, 900, shown)).toEqual({ ...frame, x: 30, y: 440 });
});
