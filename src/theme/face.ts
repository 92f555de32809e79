import { Platform } from 'react-native';

/** The family under which the phone knows a face: on Android one that the build gives it, on iOS the name in its file. */
export const face = (name: string): string =>
  Platform.OS === 'ios' && name === 'PfefferMediaeval' ? 'CormorantGaramond-SemiBold' : name;

/** What a page inside the app needs to show the app's faces; the phone's own serve it. */
export const faceRules = '';
