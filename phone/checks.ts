// What a browser forgives and a phone does not.
import { Platform, processColor, type GestureResponderEvent } from 'react-native';
import type { ComposedGesture, GestureType } from 'react-native-gesture-handler';

import { insets, keyboard, size, statusBar } from './device';
import { isField, isModal, type Box } from './layout';
import { drawnBy, nameOf, type Fiber } from './tree';

const isScroll = ({ type }: Box) => type === 'RCTScrollView';
const hasWords = ({ text }: Box) => !!text?.trim();
const isFlat = ({ frame }: Box) => frame.width < 1 || frame.height < 1;

/** What she reads or presses. A larger thing is a picture or a veil, which may run on under a bar. */
const isControl = (box: Box) =>
  hasWords(box) || (!!(box.props.onClick ?? box.props.accessibilityLabel) && box.frame.height < 150);

export const canWriteIn = (box: Box) => isField(box) && box.props.editable !== false;

/** A bar may cover the rim of a control, but not what it shows. */
const rimOf = ({ frame }: Box) => Math.min(frame.height / 3, 10);

/** Where its lower edge stands once everything around it is scrolled to the end. */
const highestBottom = (box: Box) =>
  box.around
    .filter(isScroll)
    .reduce(
      (y, { frame, children }) => y - Math.max(0, (children[0]?.frame.height ?? 0) - frame.height),
      box.bottom,
    );

/** What it is drawn in, as far as its window. */
function componentsAround({ fiber }: Box): string[] {
  const names = [];
  for (let each: Fiber | null = fiber; each && !isModal(each); each = each.return) {
    names.push(nameOf(each));
  }
  return names;
}

/** Its colour's brightness from 0 to 1, where it lies under the whole status bar and lets little show through. */
function groundOf({ props, style, frame, top, bottom }: Box): number | undefined {
  const colour = props.colors?.[0] ?? processColor(style.backgroundColor);
  const covers = frame.width >= size.width && top <= 0 && bottom >= insets.top;
  if (!covers || typeof colour !== 'number' || colour >>> 24 < 200) return undefined;
  return (0.3 * ((colour >> 16) & 255) + 0.59 * ((colour >> 8) & 255) + 0.11 * (colour & 255)) / 255;
}

const FINGER = 44;

/** The shorter side of what takes a touch, its `hitSlop` included. */
function reachOf({ frame, props: { hitSlop = 0 } }: Box) {
  const slop = (side: 'top' | 'right' | 'bottom' | 'left'): number =>
    typeof hitSlop === 'number' ? hitSlop : (hitSlop?.[side] ?? 0);
  return Math.min(frame.width + slop('left') + slop('right'), frame.height + slop('top') + slop('bottom'));
}

/** Android draws what is lifted over all that stands beside it, also over what comes later. */
function isUnderLifted(box: Box): boolean {
  let { x, y } = box.frame;
  const { width, height } = box.frame;
  const covers = ({ frame }: Box) =>
    x < frame.x + frame.width && frame.x < x + width && y < frame.y + frame.height && frame.y < y + height;
  for (let inner = box; inner.around[0]; [inner] = inner.around) {
    const [parent] = inner.around;
    const rise = ({ style }: Box) => style.elevation ?? 0;
    const before = parent.children.slice(0, parent.children.indexOf(inner));
    if (before.some((each) => rise(each) > rise(inner) && covers(each))) return true;
    x += parent.frame.x;
    y += parent.frame.y;
  }
  return false;
}

/** The gestures that a view itself is there for. */
function gesturesOf({ fiber }: Box): GestureType[] {
  for (let each = fiber.return; each && typeof each.type !== 'string'; each = each.return) {
    if (nameOf(each) === 'GestureDetector')
      return (each.memoizedProps as { gesture: ComposedGesture }).gesture.toGestureArray();
  }
  return [];
}

const twoFingers = { nativeEvent: { touches: [{ pageX: 0 }, { pageX: 9 }] } } as GestureResponderEvent;

/** Android's lists take every touch that has moved by 8, long before two fingers count as a pinch. */
function scrollsUnderTwoFingers(box: Box): boolean {
  if (!box.around.some(({ type }) => /(ScrollView|ViewPager)$/.test(type))) return false;
  const { onStartShouldSetResponderCapture: asks, onResponderGrant: takes } = box.props;
  if (!isScroll(box) && asks?.(twoFingers)) return (takes?.(twoFingers) as unknown) !== true;
  const gestures = gesturesOf(box);
  const isHeld = gestures.some(({ config }) => {
    const { minPointers, minDist = 8 } = config as { minPointers?: number; minDist?: number };
    return minPointers === 2 && minDist < 8;
  });
  return !isHeld && gestures.some(({ handlerName }) => handlerName === 'PinchGestureHandler');
}

const checks: Record<string, (box: Box, all: Box[]) => boolean> = {
  'the error page': ({ text }) => text === 'Oops! Something went wrong.',

  'a string outside a text': ({ strays }) => strays.length > 0,

  'no size': (box) => {
    const holdsNothing = box.type.endsWith('ScrollView') && !box.children[0]?.children.length;
    const needsRoom = hasWords(box) || /(ScrollView|WebView|ViewPager)$/.test(box.type);
    const isCutOff = box.around.some((each) => each.style.overflow === 'hidden' && isFlat(each));
    return needsRoom && !holdsNothing && (isFlat(box) || isCutOff);
  },

  'too small for a finger': (box) =>
    !!box.props.onClick &&
    box.props.accessible !== false &&
    !isFlat(box) &&
    Math.round(reachOf(box)) < FINGER,

  'under the status bar': (box) => isControl(box) && box.bottom > 0 && box.top + rimOf(box) < insets.top,

  'the status bar’s icons can’t be seen on it': (box, all) => {
    const ground = groundOf(box);
    if (ground === undefined || box !== all.findLast((each) => groundOf(each) !== undefined)) return false;
    return statusBar.style === 'dark-content' ? ground < 0.3 : ground > 0.7;
  },

  'under the navigation bar': (box) => {
    const barTop = size.height - insets.bottom;
    const endsAbove = box.around.some((each) => isScroll(each) && highestBottom(each) <= barTop + 1);
    return isControl(box) && !endsAbove && highestBottom(box) - rimOf(box) > barTop;
  },

  'hidden by the keyboard': (box) => {
    if (!keyboard.isUp || !canWriteIn(box)) return false;
    // A phone scrolls to the field that she types in, and she to the button below it.
    const { top, bottom } = box.around.findLast(isScroll) ?? box;
    const needed = Math.min(box.frame.height, FINGER);
    return Math.floor(bottom) > keyboard.top || Math.ceil(bottom - Math.max(top, insets.top)) < needed;
  },

  'under a lifted view': (box) => Platform.OS === 'android' && isControl(box) && isUnderLifted(box),

  'two fingers would scroll it': (box) => Platform.OS === 'android' && scrollsUnderTwoFingers(box),

  'a gesture in a modal without a gesture root': (box) => {
    if (!box.around.some(isModal)) return false;
    const around = componentsAround(box);
    return around.includes('GestureDetector') && !around.includes('RNGestureHandlerRootView');
  },
};

/** The faults of what she has before her, each once, with the components that drew it. */
export function faultsOf(boxes: Box[]): string[] {
  const faults = new Map<string, string>();
  for (const [fault, applies] of Object.entries(checks)) {
    for (const { fiber, text, props, strays, top, bottom } of boxes.filter((box) => applies(box, boxes))) {
      const what = `${fault}: ${drawnBy(fiber)}`;
      const words = (strays[0] ?? text ?? props.accessibilityLabel ?? '').slice(0, 40);
      if (!faults.has(what))
        faults.set(what, `${what} "${words}" y ${Math.round(top)}–${Math.round(bottom)}`);
    }
  }
  return [...faults.values()];
}
