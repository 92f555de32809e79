import type { ViewProps } from 'react-native';

/** What the run reads of React's own tree. The test renderer's public one is too slow to be walked at every step. */
export interface Fiber {
  /** A native view's name, a component, or nothing for a string. */
  type: string | { name?: string; displayName?: string } | null;
  memoizedProps: unknown;
  ref?: unknown;
  stateNode: object;
  child: Fiber | null;
  sibling: Fiber | null;
  return: Fiber | null;
  _debugOwner?: Fiber | null;
}

/** What native views are given beside the properties of a `View`. */
export interface NativeProps extends ViewProps {
  activityState?: number;
  edges?: Record<'top' | 'bottom', 'off' | 'additive' | 'maximum'>;
  colors?: number[];
  editable?: boolean;
  injectedJavaScript?: string;
  /** Where the animation library keeps what it would send to the native side. */
  jestAnimatedProps?: { value: ViewProps };
  numberOfLines?: number;
  placeholder?: string;
  source?: { uri?: string; html?: string };
  src?: { uri?: string };
  value?: string;
  onChangeText?(text: string): void;
  onClick?(event: object): void;
  onInsetsChange?(event: object): void;
  onMessage?(event: object): void;
}

export function childrenOf(fiber: Fiber): Fiber[] {
  const children = [];
  for (let child = fiber.child; child; child = child.sibling) children.push(child);
  return children;
}

export const isString = (fiber: Fiber) => fiber.type === null && typeof fiber.memoizedProps === 'string';

export const wordsOf = (fiber: Fiber): string =>
  isString(fiber) ? String(fiber.memoizedProps) : childrenOf(fiber).map(wordsOf).join('');

export const nameOf = ({ type }: Fiber): string =>
  typeof type === 'string' ? type : (type?.displayName ?? type?.name ?? '');

/** The components that drew it, from the nearest outward: where to look in the source. */
export function drawnBy(fiber: Fiber): string {
  const names = [];
  for (let owner = fiber._debugOwner; owner && names.length < 4; owner = owner._debugOwner) {
    const name = nameOf(owner);
    if (name && !/^(View|Text|RCT|Pressable|Animated|Image|ScrollView|Android)/.test(name)) names.push(name);
  }
  return names.join(' < ');
}
