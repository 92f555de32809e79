/*
 * Checks when `VideoView` pauses or resumes the phone's player by itself. The stub hands its
 * callbacks to the test, which plays the part of the film, while `mockCalls` records what the
 * component asks of the player. The awaited calls come only where `Platform.OS` is 'android'.
 */
import type { RefObject } from 'react';
import { AppState } from 'react-native';
import type { ReactVideoProps } from 'react-native-video';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { VideoView, type VideoViewProps } from './VideoView';

let mockFilm: ReactVideoProps;
const mockCalls: string[] = [];
const mockPlayer = { pause: () => mockCalls.push('pause'), resume: () => mockCalls.push('resume') };
jest.mock('react-native-video', () => ({
  __esModule: true,
  // Fills the ref as the real player would; left empty, `pause` and `resume` would reach nobody.
  default: ({ ref, ...props }: ReactVideoProps & { ref: RefObject<unknown> }) => {
    mockFilm = props;
    ref.current = mockPlayer;
    return null;
  },
}));

jest.useFakeTimers();
let view: ReactTestRenderer;
const show = (props: Partial<VideoViewProps>) =>
  act(async () => {
    mockCalls.length = 0;
    view = create(<VideoView uri="https://s/a.mp4" {...props} />);
  });
afterEach(() => act(async () => view.unmount()));

/**
 * Both reports are needed: a film counts as buffering from the start, and it rests only when it
 * neither plays nor buffers.
 */
const reports = (isPlaying: boolean) =>
  act(async () => {
    mockFilm.onPlaybackStateChanged?.({ isPlaying, isSeeking: false });
    mockFilm.onBuffer?.({ isBuffering: false });
  });
const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

test('a film that the phone refuses its sound starts anew until it plays, and not after its end', async () => {
  await show({ insists: true });
  await pass(9000);
  expect(mockCalls).toEqual([]);
  await reports(false);
  // One try every 2000 ms makes two in 4000.
  await pass(4000);
  expect(mockCalls).toEqual(['resume', 'resume']);
  await reports(true);
  await pass(9000);
  await act(async () => mockFilm.onEnd?.());
  await reports(false);
  await pass(9000);
  expect(mockCalls).toHaveLength(2);
});

test('a film that rests is paused, or the phone would stay awake; not where she only looks at another app', async () => {
  const heard = jest.spyOn(AppState, 'addEventListener');
  await show({ controls: true });
  await reports(true);
  const [, changed] = heard.mock.calls[0]!;
  const appIs = (state: 'active' | 'background') =>
    act(async () => {
      // Set before the listener is called, because that only announces a change and the component
      // then reads `currentState` itself.
      AppState.currentState = state;
      changed(state);
    });
  await appIs('background');
  await reports(false);
  await pass(9000);
  await appIs('active');
  // The return to the front starts the wait of 500 ms, and playing again cancels it before any
  // time has passed.
  await reports(true);
  await pass(9000);
  expect(mockCalls).toEqual([]);
  await reports(false);
  await pass(500);
  expect(mockCalls).toEqual(['pause']);
});
