/*
 * Drives the stream hook through a component that draws nothing, calling the view's callbacks as a
 * player would. Timers and the network are faked, so each step reports something and then lets an
 * exact time pass around the 400 ms delay of iOS.
 */
import { Platform } from 'react-native';
import { act, create } from 'react-test-renderer';

import { useStream } from './useStream';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
let mockTell: (isOnline: boolean) => void;
jest.mock('@/platform/connectivity', () => ({
  isOnline: (state: boolean) => state,
  onConnectivity: (tell: typeof mockTell) => {
    mockTell = tell;
    return () => undefined;
  },
}));
jest.mock('@/platform/stores', () => ({
  LocalStore: { get: async () => '', set: async () => undefined, remove: async () => undefined },
}));

test('on iOS a break shows a moment later, and a connection that is back by then was never lost', async () => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'ios');
  let stream!: ReturnType<typeof useStream>;
  const Player = () => {
    stream = useStream({ uri: 'https://s/a.m3u8', policy: 'ignore-resume', clock: () => 0 });
    return null;
  };
  const passes = (ms: number, report: () => void = () => undefined) =>
    act(async () => {
      report();
      await jest.advanceTimersByTimeAsync(ms);
    });

  await act(async () => void create(<Player />));
  await passes(400, () => {
    // The first word on the network only sets what is known. Without it the `false` further down
    // would be that first word and start no check.
    mockTell(true);
    stream.view.onLoad(600);
    stream.view.onFirstFrame();
    stream.view.onBuffering(false);
  });
  expect(stream.isShown).toBe(true);

  await passes(399, () => stream.view.onBuffering(true));
  expect(stream.isShown).toBe(true);
  await passes(1);
  expect(stream.isShown).toBe(false);

  // The connection returns 1 ms before the check is due, so the check finds it there and raises no
  // error.
  await passes(399, () => mockTell(false));
  await passes(400, () => mockTell(true));
  expect(stream.error).toBeUndefined();
  await passes(400, () => mockTell(false));
  expect(stream.error).toBe('You are offline. Reconnecting…');
});
