import { View, type ViewStyle } from 'react-native';

import type { FadeProps } from './Fade';

export type { FadeProps } from './Fade';

/** Lets what it holds come and go. The browser moves it: a page that scrolls meanwhile loses no frame. */
export function Fade({ shown, duration, style, children }: FadeProps) {
  const fading = {
    opacity: shown ? 1 : 0,
    transitionProperty: 'opacity',
    transitionDuration: `${duration}ms`,
    willChange: 'opacity',
  } as ViewStyle;
  return <View style={[style, fading]}>{children}</View>;
}
