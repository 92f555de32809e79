import { StatusBar } from 'react-native';

import { useIsInFront } from '@/lib/useIsInFront';

/** For a dark page: the clock and the icons above it are light while it is in front. */
export const LightStatusBar = () => (useIsInFront() ? <StatusBar barStyle="light-content" /> : null);
