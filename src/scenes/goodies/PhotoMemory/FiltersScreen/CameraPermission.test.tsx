/*
 * Takes the component through a refusal, a permanent block and at last a grant. `Dialog` is mocked
 * to draw nothing, so the test reads its props and calls its action itself. Fake timers replace
 * the waits before each new question.
 */
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { Dialog } from '@/components/overlays/Dialog';
import { openAppSettings } from '@/platform/ongoing';
import { askFor } from '@/platform/permissions';

import { CameraPermission } from './CameraPermission';

// With the screen always in front, the first question comes on mounting and no dialog is hidden
// for lack of focus.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/components/overlays/Dialog', () => ({ Dialog: () => null }));
jest.mock('@/platform/ongoing', () => ({ openAppSettings: jest.fn() }));
jest.mock('@/platform/permissions');
jest.useFakeTimers();

test('the editor asks for the camera until she allows it, in the end by way of the settings', async () => {
  // Used up in this order: on mounting, after the first dialog, after the settings.
  jest
    .mocked(askFor)
    .mockResolvedValueOnce('denied')
    .mockResolvedValueOnce('never_ask_again')
    .mockResolvedValue('granted');
  let editor!: ReactTestRenderer;
  await act(async () => void (editor = create(<CameraPermission />)));
  const shown = () => editor.root.findAllByType(Dialog).find(({ props }) => props.visible)?.props;
  // The press hides the dialog and starts the timer; only then is time moved on. The async form
  // also lets the promised answer settle, so the next dialog can be read afterwards.
  const answer = async (wait: number) => {
    await act(async () => shown()?.actions[0].onPress());
    await act(() => jest.advanceTimersByTimeAsync(wait));
  };

  expect(shown()?.title).toBe('Camera Permission Denied');
  await answer(300);
  expect(shown()?.title).toBe('Camera Permission Blocked');
  await answer(3000);
  expect(openAppSettings).toHaveBeenCalledTimes(1);
  expect(askFor).toHaveBeenCalledTimes(3);
  expect(shown()).toBeUndefined();
});
