import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { turnTo } from '@/platform/orientation';

/** The video alone, on a phone that lies on its side; turning the phone does the same. */
export function useFullScreen() {
  const { width, height } = useWindowDimensions();
  const isWide = width > height;
  const [state, setState] = useState({ isFull: isWide, isWide });
  if (state.isWide !== isWide) setState({ isFull: isWide, isWide });

  useEffect(() => {
    void turnTo('portrait');
    return () => void turnTo('portrait');
  }, []);

  const handleFullScreen = () => {
    setState({ isFull: !state.isFull, isWide });
    void turnTo(state.isFull ? 'portrait' : 'landscape');
  };
  return { isFull: state.isFull, isWide, handleFullScreen };
}
