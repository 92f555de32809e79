import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

/** How far the keyboard reaches above the phone's navigation bar; 0 while it is away, and in a browser. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    // iOS tells it beforehand.
    const moment = Platform.OS === 'ios' ? 'Will' : 'Did';
    const subscriptions = [
      Keyboard.addListener(`keyboard${moment}Show`, ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener(`keyboard${moment}Hide`, () => setHeight(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription?.remove());
  }, []);
  return height;
}

export const useKeyboardVisible = () => useKeyboardHeight() > 0;
