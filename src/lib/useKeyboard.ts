import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** How far the keyboard reaches above the phone's navigation bar; 0 while it is away, and in a browser. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription?.remove());
  }, []);
  return height;
}

export const useKeyboardVisible = () => useKeyboardHeight() > 0;
