/*
 * Checks that usePractice stops the music by the clock when its interval never fires. A bare page
 * holds the hook over a mocked sound, and each step moves the clock and the sound's position
 * together before rendering again.
 */
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { usePractice } from './usePractice';

const mockSound = { position: 0, isPlaying: true, play: jest.fn(), stop: jest.fn(), toggle: jest.fn() };
// The copy is made at each render, so the hook sees the position set just before.
jest.mock('@/lib/useSound', () => ({ useSound: () => ({ ...mockSound }) }));
jest.mock('@/platform/keepAwake', () => ({ keepAwake: () => () => undefined }));
jest.mock('@/assets/music', () => ({ music: [1] }));

test('behind other apps, where no timer runs, the music ends with the practice', async () => {
  jest.useFakeTimers();
  let practice!: ReturnType<typeof usePractice>;
  const Page = () => {
    practice = usePractice({ length: 60, hasMusic: true });
    return null;
  };
  let page!: ReactTestRenderer;
  await act(async () => void (page = create(<Page />)));
  await act(async () => practice.toggle());
  const hears = (position: number) => {
    // Setting the system time fires no timers, so the stop at 60 can come only from the effect
    // that watches the position.
    jest.setSystemTime(Date.now() + (position - mockSound.position) * 1000);
    mockSound.position = position;
    return act(async () => page.update(<Page />));
  };
  await hears(59);
  expect(mockSound.stop).not.toHaveBeenCalled();
  await hears(60);
  expect(mockSound.stop).toHaveBeenCalled();
});
