/*
 * Proves that the phone run reports the faults it is meant to catch and stays silent on sound
 * pages. Each table row renders a faulty page and, where given, a corrected twin, through `show`
 * and `faultsOf`. The current phone lives in one shared variable, so it must be switched off
 * before the next is shown. A last test measures a message against the keyboard.
 */
import type { ReactElement } from 'react';
import {
  DeviceEventEmitter,
  FlatList,
  KeyboardAvoidingView,
  Modal,
  Pressable,
  ScrollView,
  StatusBar,
  Text,
  TextInput,
  View,
} from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

import { ErrorBoundary } from '@/app/shell/ErrorBoundary';
import { fireSnackbar, SnackbarHost } from '@/components/overlays/snackbar';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';

import { keyboard } from './device';
import { Phone } from './phone';

const fill = { flex: 1 };
const words = <Text>Words</Text>;
/**
 * Being absolute, it ignores the padding of a `SafeAreaView` around it: `top: 10` lies under the
 * 37 high status bar, but inside a filling `View` it lands at 47.
 */
const button = (style: object) => (
  <Pressable aria-label="Button" style={{ position: 'absolute', width: 44, height: 44, ...style }} />
);
/**
 * With a `hitSlop` of 6 it reaches 30 + 12 = 42, short of the needed 44; with 7 it reaches just
 * 44.
 */
const small = { marginTop: 200, width: 30, height: 30 };
const atBottom = { flex: 1, justifyContent: 'flex-end' } as const;
const pinchable = <GestureDetector gesture={Gesture.Pinch()}>{words}</GestureDetector>;
/**
 * The two-finger pan starts after moving by 1, before a list takes the touch at 8.
 */
const held = Gesture.Simultaneous(Gesture.Pan().minPointers(2).minDistance(1), Gesture.Pinch());
/**
 * Scrolled to its end, the text still stops at the window's edge, 800, below the navigation bar's
 * top at 753, unless a safe area shortens the list.
 */
const long = (
  <ScrollView>
    <View style={{ height: 2000 }} />
    {words}
  </ScrollView>
);

function Complaining() {
  console.error('Each child in a list should have a key');
  return null;
}

function Broken(): never {
  throw new Error('Broken');
}

let phone: Phone;
/**
 * The root around the page doesn't count for a `Modal`, since the gesture check looks no further
 * than the modal's own window.
 */
const show = (page: ReactElement) =>
  (phone = new Phone(
    <GestureHandlerRootView style={fill}>
      <SafeAreaProvider>
        <ErrorBoundary>{page}</ErrorBoundary>
      </SafeAreaProvider>
    </GestureHandlerRootView>,
  ));
afterEach(() => phone.switchOff());

const safe = (page: ReactElement) => <SafeAreaView style={fill}>{page}</SafeAreaView>;

/**
 * Gives an empty string when nothing is wrong, which the corrected pages rely on.
 */
async function faultsOf(page: ReactElement) {
  await show(page).look();
  return phone.takeFaults().join('\n');
}

// A fault is matched as part of the report, so a fragment of its name will do. A row without a
// right page tests the report alone.
test.each<[fault: string, wrong: ReactElement, right?: ReactElement]>([
  ['the error page', <Broken key="broken" />],
  ['console.error', <Complaining key="complaining" />],
  ['a string outside a text', safe(<View>{0}</View>)],
  [
    'no size',
    safe(
      <View>
        <FlatList style={fill} data={[1]} renderItem={() => words} />
      </View>,
    ),
  ],
  [
    'too small for a finger',
    <Pressable key="small" hitSlop={6} style={small} />,
    <Pressable key="roomy" hitSlop={7} style={small} />,
  ],
  ['under the status bar', safe(button({ top: 10 })), safe(<View style={fill}>{button({ top: 10 })}</View>)],
  ['under the navigation bar', long, safe(long)],
  [
    'can’t be seen',
    <View key="black" style={[fill, { backgroundColor: 'black' }]}>
      <StatusBar barStyle="dark-content" />
    </View>,
  ],
  [
    'hidden by the keyboard',
    <KeyboardAvoidingView key="idle" style={atBottom}>
      <TextInput />
    </KeyboardAvoidingView>,
  ],
  [
    'hidden by the keyboard',
    safe(
      <View style={fill}>
        <KeyboardAvoidingView behavior="padding" style={atBottom}>
          <TextInput />
        </KeyboardAvoidingView>
      </View>,
    ),
    safe(
      <View style={fill}>
        <AboveKeyboard style={atBottom}>
          <TextInput />
        </AboveKeyboard>
      </View>,
    ),
  ],
  [
    'two fingers would scroll it',
    safe(<ScrollView>{pinchable}</ScrollView>),
    safe(
      <ScrollView>
        <GestureDetector gesture={held}>{words}</GestureDetector>
      </ScrollView>,
    ),
  ],
  [
    'without a gesture root',
    <Modal transparent key="bare">
      {safe(pinchable)}
    </Modal>,
    <Modal transparent key="rooted">
      <GestureHandlerRootView>{safe(pinchable)}</GestureHandlerRootView>
    </Modal>,
  ],
])('the run notices: %s', async (...[fault, wrong, right]) => {
  expect(await faultsOf(wrong)).toContain(fault);
  if (!right) return;
  // `show` overwrites `phone`, so `afterEach` would reach only the second one.
  phone.switchOff();
  expect(await faultsOf(right)).toBe('');
});

test('a message stands above the keyboard', async () => {
  await show(<SnackbarHost />).look();
  DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: keyboard.height } });
  fireSnackbar('Enter your name');
  const { bottom } = await phone.sees('Enter your name');
  // The keyboard's top is 800 - 47 - 300 = 453.
  expect(bottom).toBeLessThan(keyboard.top);
});
