import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** A picture of a view as it stands; its file lasts as long as the app runs. */
export const snapshot = (view: View, format: 'png' | 'jpg'): Promise<string> =>
  captureRef(view, { format, quality: 1, result: 'tmpfile' });
