import { Pressable, type PressableProps } from 'react-native';

/** Lets a finger press a whole card. Keyboards and screen readers pass over it, so the card needs a button that does the same. */
export const TapArea = (props: PressableProps) => <Pressable accessible={false} tabIndex={-1} {...props} />;
