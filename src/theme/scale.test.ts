import { Dimensions, PixelRatio, type ScaledSize } from 'react-native';

type Scaling = typeof import('./scale');

/** The helpers as they work on a phone with this window: they read it when they load. */
function scalingOn(window: Partial<ScaledSize>): Scaling {
  const size = { width: 360, height: 800, scale: 2, fontScale: 1, ...window };
  jest.spyOn(Dimensions, 'get').mockReturnValue(size);
  jest.spyOn(PixelRatio, 'get').mockReturnValue(size.scale);
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(size.fontScale);
  let scaling: Scaling | undefined;
  jest.isolateModules(() => {
    scaling = jest.requireActual<Scaling>('./scale');
  });
  return scaling!;
}
