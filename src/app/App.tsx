/*
 * Builds the root of the app: the outer providers, the navigator, and the hosts that stand beside
 * it whatever screen is open. `App` starts reporting and the channels when it mounts and hands the
 * phone's back press to `goBack`. That function reaches the navigator through `navigationRef`,
 * which `holdContainer` fills and clears. The hosts are siblings of `NavigationContainer`, not
 * children, so they do not get its context and navigation hooks will not work in them.
 */
import { NavigationContainer, type NavigationContainerRef } from '@react-navigation/native';
import { useEffect, type RefCallback } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { SnackbarHost } from '@/components/overlays/snackbar';
import { createChannels } from '@/core/channels';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { Routes } from '@/core/navigation/routes';
import { GuestDialog } from '@/features/signIn/GuestDialog';
import { onDefaultBack } from '@/platform/back';
import { GestureRoot } from '@/platform/GestureRoot';
import { startReporting } from '@/platform/reporting';

import { AppNavigator, type RootProps } from './navigation/AppNavigator';
import { ErrorBoundary } from './shell/ErrorBoundary';
import { HabitHost } from './shell/HabitHost';
import { InHerLanguage } from './shell/InHerLanguage';
import { MiniPlayerHost } from './shell/MiniPlayerHost';
import { OfflineStrip } from './shell/OfflineStrip';
import { UpdateHost } from './shell/UpdateHost';
import { usePresses } from './start/presses';

/**
 * True means that the press was used, false that there was nothing to go back to. `isReady` is
 * asked first, because until the container is ready there is no navigator to question.
 */
const goBack = () => {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
};

/** The phone may draw the app anew before the old one has gone, which must not take the new one's place away. */
const holdContainer: RefCallback<NavigationContainerRef<Routes>> = (container) => {
  navigationRef.current = container;
  // React runs this when the container goes. If A is mounted, then B, and only then A is cleaned
  // up, `current` is B and stays; without the comparison it would become null and `goBack` would
  // find no navigator.
  return () => {
    if (navigationRef.current === container) navigationRef.current = null;
  };
};

export function App({ devPage }: RootProps) {
  useEffect(() => {
    // Neither start is awaited, so the first drawing does not wait for them.
    void startReporting();
    void createChannels();
    // What `onDefaultBack` returns becomes the cleanup of the effect, run when `App` unmounts.
    return onDefaultBack(goBack);
  }, []);
  usePresses();

  return (
    <GestureRoot style={styles.fill}>
      <StatusBar barStyle="dark-content" />
      <SafeAreaProvider>
        <InHerLanguage>
          <ErrorBoundary>
            <View style={styles.fill}>
              <NavigationContainer ref={holdContainer} documentTitle={{ enabled: false }}>
                <AppNavigator devPage={devPage} />
              </NavigationContainer>
              <MiniPlayerHost />
              <OfflineStrip />
              <GuestDialog />
              <HabitHost />
              <UpdateHost />
            </View>
            <SnackbarHost />
          </ErrorBoundary>
        </InHerLanguage>
      </SafeAreaProvider>
    </GestureRoot>
  );
}

/**
 * Both the gesture root and the inner view need this: without it they would shrink to their
 * content and leave the navigator no height to fill.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
