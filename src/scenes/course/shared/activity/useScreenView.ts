import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { analyticsForScreen } from '@/core/analytics';
import { osName } from '@/platform/device';

const log = (name?: string) => void (name && analyticsForScreen(name, name, osName));

/** Tells the analytics that the page has opened. */
export const useScreenView = (name: string) => useEffect(() => log(name), [name]);

/** The same at its opening and at every return to it. */
export const useScreenVisits = (name?: string) => useFocusEffect(useCallback(() => log(name), [name]));
