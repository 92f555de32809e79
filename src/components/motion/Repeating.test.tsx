import { NativeModules } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { Repeating } from './Repeating';

interface Motion {
  frames: number[];
  toValue: number;
  tell(result: object): void;
}

/**
 * The phone's half: it draws a view by its own value as long as the view is attached to it, and leaves it as drawn last
 * whatever the script says later. Each round of a repeated motion starts where the value stood at first.
 */
function phone() {
  let [value, drawn] = [0, 0];
  let attached: number | undefined;
  let motion: (Motion & { id: number; from: number }) | undefined;
  Object.assign(NativeModules.NativeAnimatedModule, {
    connectAnimatedNodeToView: (tag: number) => (attached = tag),
    disconnectAnimatedNodeFromView: (tag: number) => attached === tag && (attached = undefined),
    setAnimatedNodeValue: (_: number, next: number) => (value = next),
    startAnimatingNode: (id: number, _: number, { frames, toValue }: Motion, tell: Motion['tell']) =>
      (motion = { id, frames, toValue, tell, from: value }),
    stopAnimation(id: number) {
      if (motion?.id !== id) return;
      const { tell } = motion;
      const result = { finished: false, value, offset: 0 };
      queueMicrotask(() => tell(result));
      motion = undefined;
    },
  });
  /** Where in its round the view is seen once the motion that runs, if any, has come to a part of its frames. */
  return (part: number) => {
    if (motion) {
      const { frames, from, toValue } = motion;
      value = from + (toValue - from) * frames[Math.round(part * (frames.length - 1))]!;
    }
    if (attached !== undefined) drawn = value;
    return drawn;
  };
}

test('what repeats stands at its start once it rests, and begins there when it goes on', async () => {
  const seenAt = phone();
  let widget: ReactTestRenderer | undefined;
  const show = (isOn: boolean) =>
    act(async () => {
      const repeating = <Repeating duration={1000} opacity={[1, 0, 1]} isOn={isOn} />;
      if (widget) widget.update(repeating);
      else widget = create(repeating);
    });

  await show(true);
  expect(seenAt(0.5)).toBe(0.5);
  await show(false);
  expect(seenAt(0.5)).toBe(0);
  await show(true);
  expect(seenAt(0.25)).toBe(0.25);
});
