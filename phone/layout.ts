// Lays the native views out with Yoga, the phone's own engine. Only the size of a text is a guess.
import { Platform, StyleSheet, type TextStyle } from 'react-native';
import type { Edge, Node, Yoga as Engine } from 'yoga-layout/load';

import { insets, size } from './device';
import { childrenOf, isString, nameOf, wordsOf, type Fiber, type NativeProps } from './tree';

declare const Yoga: Engine;

/** A native view in its place. */
export interface Box {
  fiber: Fiber;
  type: string;
  props: NativeProps;
  style: TextStyle;
  /** From its parent outward, as far as its window. */
  around: Box[];
  children: Box[];
  /** What a text says, or a field holds. */
  text?: string;
  /** Strings that stand in it although it is no text. */
  strays: string[];
  /** In its parent, as `onLayout` tells it. */
  frame: { x: number; y: number; width: number; height: number };
  /** In the window, with nothing scrolled. */
  top: number;
  bottom: number;
}

const config = Yoga.Config.create();
config.setErrata(Yoga.ERRATA_ALL);

/** Yoga's constant for a style's word: "space-between" of JUSTIFY is `JUSTIFY_SPACE_BETWEEN`. */
const constant = (kind: string, word: string) =>
  Yoga[`${kind}_${word.replace('nowrap', 'no-wrap').replaceAll('-', '_').toUpperCase()}` as never];

const setters: Record<string, (node: Node, value: never) => void> = {
  alignContent: (node, word) => node.setAlignContent(constant('ALIGN', word)),
  alignItems: (node, word) => node.setAlignItems(constant('ALIGN', word)),
  alignSelf: (node, word) => node.setAlignSelf(constant('ALIGN', word)),
  aspectRatio: (node, value) => node.setAspectRatio(value),
  columnGap: (node, value) => node.setGap(Yoga.GUTTER_COLUMN, value),
  display: (node, word) => node.setDisplay(constant('DISPLAY', word)),
  flex: (node, value) => node.setFlex(value),
  flexBasis: (node, value) => node.setFlexBasis(value),
  flexDirection: (node, word) => node.setFlexDirection(constant('FLEX_DIRECTION', word)),
  flexGrow: (node, value) => node.setFlexGrow(value),
  flexShrink: (node, value) => node.setFlexShrink(value),
  flexWrap: (node, word) => node.setFlexWrap(constant('WRAP', word)),
  gap: (node, value) => node.setGap(Yoga.GUTTER_ALL, value),
  height: (node, value) => node.setHeight(value),
  inset: (node, value) => node.setPosition(Yoga.EDGE_ALL, value),
  justifyContent: (node, word) => node.setJustifyContent(constant('JUSTIFY', word)),
  maxHeight: (node, value) => node.setMaxHeight(value),
  maxWidth: (node, value) => node.setMaxWidth(value),
  minHeight: (node, value) => node.setMinHeight(value),
  minWidth: (node, value) => node.setMinWidth(value),
  overflow: (node, word) => node.setOverflow(constant('OVERFLOW', word)),
  position: (node, word) => node.setPositionType(constant('POSITION_TYPE', word)),
  rowGap: (node, value) => node.setGap(Yoga.GUTTER_ROW, value),
  width: (node, value) => node.setWidth(value),
};
for (const side of ['', 'Top', 'Bottom', 'Left', 'Right', 'Start', 'End', 'Horizontal', 'Vertical']) {
  const edge: Edge = constant('EDGE', side || 'all');
  setters[`margin${side}`] = (node, value) => node.setMargin(edge, value);
  setters[`padding${side}`] = (node, value) => node.setPadding(edge, value);
  setters[`border${side}Width`] = (node, value) => node.setBorder(edge, value);
  if (side) setters[side.toLowerCase()] = (node, value) => node.setPosition(edge, value);
}

/** A window of its own over the app's: Android's, or iOS's. */
export const isModal = ({ type }: { type: unknown }) =>
  type === 'RCTModalHostView' || type === 'RNSFullWindowOverlay';
export const isField = ({ type }: Box) => type.endsWith('TextInput');

/** What the native side adds to a view's own style. */
function nativeStyle(box: Box): TextStyle {
  const { type, props, style, around } = box;
  if (isModal(box)) return { position: 'absolute', ...size };
  if (type === 'RNSScreen' || around[0]?.type === 'RNCViewPager') return StyleSheet.absoluteFill;
  if (type !== 'RNCSafeAreaView') return {};
  const padded = (edge: 'top' | 'bottom', own: unknown = style.paddingVertical ?? style.padding ?? 0) =>
    Number(own) + (props.edges?.[edge] === 'off' ? 0 : insets[edge]);
  return {
    paddingTop: padded('top', style.paddingTop),
    paddingBottom: padded('bottom', style.paddingBottom),
  };
}

/** Takes a letter for about half as wide as the font is high. */
function measureText(node: Node, { text = '', style, props }: Box) {
  const { fontSize = 14, lineHeight = fontSize * 1.2 } = style;
  const widths = text.split('\n').map((line) => line.length * fontSize * 0.48);
  node.setMeasureFunc((width, mode) => {
    const room = mode === Yoga.MEASURE_MODE_UNDEFINED ? Infinity : Math.max(width, 1);
    const lines = widths.reduce((sum, each) => sum + Math.max(1, Math.ceil(each / room)), 0);
    return {
      width: Math.min(Math.max(...widths), room),
      height: Math.min(lines, props.numberOfLines || lines) * lineHeight,
    };
  });
}

/** A screen behind another, or on a tab that is not chosen. */
const isAway = ({ type, props }: Box) =>
  type === 'RNSScreen' && (props['aria-hidden'] || props.activityState === 0);

/** Makes a box and a node for each native view in a fiber. */
function build(fiber: Fiber, parent: Box, parentNode: Node) {
  for (const child of childrenOf(fiber)) {
    if (isString(child)) parent.strays.push(wordsOf(child));
    else if (typeof child.type !== 'string') build(child, parent, parentNode);
    else {
      const box = boxOf(child, parent);
      const node = Yoga.Node.create(config);
      for (const [name, value] of Object.entries({ ...box.style, ...nativeStyle(box) })) {
        if (value != null) setters[name]?.(node, value as never);
      }
      if (isField(box)) box.text = box.props.value || box.props.placeholder || ' ';
      else if (/^RCT(Selectable)?Text$/.test(box.type)) box.text = wordsOf(child);

      if (box.text !== undefined) measureText(node, box);
      else if (!isAway(box) && !box.type.startsWith('RNSVG')) build(child, box, node);
      parentNode.insertChild(node, parent.children.length);
      parent.children.push(box);
    }
  }
}

function boxOf(fiber: Fiber, parent?: Box): Box {
  const props = (fiber.memoizedProps ?? {}) as NativeProps;
  const type = nameOf(fiber);
  return {
    fiber,
    type,
    props,
    style: StyleSheet.flatten(props.style) ?? {},
    around: parent && !isModal({ type }) ? [parent, ...parent.around] : [],
    children: [],
    strays: [],
    frame: { x: 0, y: 0, width: 0, height: 0 },
    top: 0,
    bottom: 0,
  };
}

/** How far its transforms move a view down. */
function shiftOf({ style: { transform } }: Box): number {
  const steps: { translateY?: unknown }[] = Array.isArray(transform) ? transform : [];
  return steps.reduce((sum, { translateY }) => sum + (Number(translateY) || 0), 0);
}

function place(box: Box, node: Node) {
  const { left, top, width, height } = node.getComputedLayout();
  box.frame = { x: left, y: top, width, height };
  const [parent] = box.around;
  box.top = parent ? parent.top + top + shiftOf(box) : 0;
  box.bottom = box.top + height;
  box.children.forEach((child, index) => place(child, node.getChild(index)));
}

/** The app's window with all that is in it. */
export function layOut(root: Fiber): Box {
  const window = boxOf(root);
  const node = Yoga.Node.create(config);
  build(root, window, node);
  node.calculateLayout(size.width, size.height, Yoga.DIRECTION_LTR);
  place(window, node);
  node.freeRecursive();
  return window;
}

/** A box and all inside it, but for those that `leaveOut` names and what is inside them. */
export function within(box: Box, leaveOut: (box: Box) => boolean = () => false, found: Box[] = []): Box[] {
  if (leaveOut(box)) return found;
  found.push(box);
  for (const child of box.children) within(child, leaveOut, found);
  return found;
}

const isHidden = ({ props, style }: Box) =>
  style.display === 'none' ||
  style.opacity === 0 ||
  props['aria-hidden'] === true ||
  { ...props, ...props.jestAnimatedProps?.value }.importantForAccessibility === 'no-hide-descendants';

/** What she has before her: the newest dialog, or else the screen in front. On iOS a dialog hides none before it. */
export function inFront(window: Box): Box[] {
  const modals = within(window).filter(isModal);
  const open = Platform.OS === 'ios' ? modals : modals.slice(-1);
  return (open.length ? open : [window]).flatMap((each) =>
    within(each, (box) => isHidden(box) || (box !== each && isModal(box))),
  );
}
