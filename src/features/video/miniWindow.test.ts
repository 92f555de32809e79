/*
 * Checks the size and the clamping of the small window against worked numbers.
 */
import { clampToBounds, computeSize } from './miniWindow';

// In the second row 0.55 × 360 = 198 wide would be 352 high, over the limit of 288, so the width
// shrinks to 288 × 0.5625 = 162.
test.each([
  [360, 640, 16 / 9, 198, 111],
  [360, 640, 0.5625, 162, 288],
  [800, 1280, 16 / 9, 320, 180],
  [240, 320, 16 / 9, 160, 90],
  [240, 320, 0.5625, 81, 144],
  [640, 360, 4 / 3, 216, 162],
])(
  'in an app of %p × %p a picture of shape %p takes %p × %p',
  (appWidth, appHeight, aspect, width, height) => {
    expect(computeSize(aspect, { width: appWidth, height: appHeight })).toEqual({ width, height });
  },
);

test('a window that was thrown out comes back to the nearest edges', () => {
  const [size, app] = [
    { width: 198, height: 111 },
    { width: 360, height: 640 },
  ];
  // The last free x is 360 − 198 − 10 = 152, and y is raised to the margin.
  expect(clampToBounds({ x: 500, y: -40 }, size, app)).toEqual({ x: 152, y: 10 });
});
