/*
 * Takes the iOS `MomentInput` through two rounds with a stubbed picker: turned and cancelled, then
 * turned and confirmed. Only the second may reach `onPick`.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { Text } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { MomentInput } from './MomentInput.ios';

// The factory returns the component itself, which serves as the default import. It draws nothing,
// but its props can be read from the tree.
jest.mock('@react-native-community/datetimepicker', () => () => null);
jest.mock('react-native-screens', () => ({ FullWindowOverlay: 'FullWindowOverlay' }));

test('an iPhone shows the wheels of a clock, and takes what she has turned only with her "OK"', async () => {
  const value = new Date(2027, 0, 5, 1, 30);
  const later = new Date(2027, 0, 5, 2, 40);
  const onPick = jest.fn();
  let input!: ReactTestRenderer;
  await act(async () => {
    input = create(
      <MomentInput mode="time" label="Pause" value={value} minuteInterval={10} onPick={onPick}>
        <Text>01:30</Text>
      </MomentInput>,
    );
  });
  // Undefined while the panel is closed. It searches anew at each call, because a render replaces
  // the props.
  const wheels = () => input.root.findAllByType(DateTimePicker)[0]?.props;
  const press = (text: string) =>
    act(async () => {
      // Climbs from the text to the nearest ancestor with an `onPress`, so one helper serves the
      // opener and both buttons.
      let pressed = input.root.findByProps({ children: text }).parent;
      while (!pressed?.props.onPress) pressed = pressed!.parent;
      pressed.props.onPress();
    });
  const turn = () => act(async () => wheels()!.onValueChange({}, later));

  expect(wheels()).toBeUndefined();
  await press('01:30');
  expect(wheels()).toMatchObject({ mode: 'time', display: 'spinner', minuteInterval: 10, value });
  await turn();
  await press('Cancel');
  expect(wheels()).toBeUndefined();
  expect(onPick).not.toHaveBeenCalled();

  await press('01:30');
  await turn();
  await press('OK');
  expect(wheels()).toBeUndefined();
  expect(onPick.mock.calls).toEqual([[later]]);
});
