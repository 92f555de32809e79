import type { ViewStyle } from 'react-native';

type Shadow = Pick<ViewStyle, 'shadowColor' | 'shadowOffset' | 'shadowOpacity' | 'shadowRadius'>;

/** Lifts a view off the page. Android draws the shadow from the first two values, iOS from the others. */
export const lifted = (elevation: number, shadowColor?: string, shadow: Shadow = {}) => ({
  elevation,
  shadowColor,
  ...shadow,
});
