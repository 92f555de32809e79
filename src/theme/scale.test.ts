/** The helpers as they work on a phone with this window, which they read when they load. */
function scalingOn({ width = 360, height = 800, scale = 2, fontScale = 1 }) {
  jest.resetModules();
  const { Dimensions } = jest.requireActual<typeof import('react-native')>('react-native');
  const screen = { width, height, scale, fontScale };
  Dimensions.set({ window: screen, screen });
  return jest.requireActual<typeof import('./scale')>('./scale');
}

test.each([
  { width: 320, size: 14, expected: 12 },
  { width: 360, size: 14, expected: 14 },
  { width: 400, size: 14, expected: 16 },
  { width: 320, size: 5, expected: 3 },
  // the phone lies on its side as the script starts
  { width: 800, height: 360, size: 14, expected: 14 },
  // rounded to whole pixels first: 16.25 is 16.5 on the first screen and 16.33 on the second
  { width: 400, scale: 2, size: 13, expected: 15 },
  { width: 400, scale: 3, size: 13, expected: 14 },
])('a text of $size is $expected on a window $width wide', ({ size, expected, ...window }) => {
  expect(scalingOn(window).normalize(size)).toBe(expected);
});

test('lengths follow the window, and texts that may grow the font-size setting', () => {
  const { width_layout, height_layout, scaleSize, scaleFont } = scalingOn({ fontScale: 1.3 });
  expect([height_layout('7%'), height_layout(7), width_layout('2.5')]).toEqual([56, 56, 9]);
  expect(scaleSize(10)).toBeCloseTo(9.6);
  expect(scaleFont(16)).toBeCloseTo(20.8);
});

test('a side that is not given follows the side that CSS would take', () => {
  const { margin } = scalingOn({});
  const sides = (...given: Parameters<typeof margin>) => Object.values(margin(...given));
  expect(sides(10)).toEqual([10, 10, 10, 10]);
  expect(sides(10, 5)).toEqual([10, 5, 10, 5]);
  expect(sides(10, 5, 0)).toEqual([10, 5, 0, 5]);
});
