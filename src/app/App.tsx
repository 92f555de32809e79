import { NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { onDefaultBack } from '@/platform/back';
import { startReporting } from '@/platform/reporting';

import { appChannels, createChannels } from './channels';
import { AppNavigator } from './navigation/AppNavigator';
import { navigationRef } from './navigationRef';
import { ErrorBoundary } from './shell/ErrorBoundary';
import { OfflineStrip } from './shell/OfflineStrip';
import { SnackbarHost } from './snackbar';

const goBack = () => {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
};

export function App() {
  useEffect(() => {
    void startReporting();
    void createChannels(appChannels);
    return onDefaultBack(goBack);
  }, []);

  return (
    <GestureHandlerRootView style={styles.fill}>
      <SafeAreaProvider>
        <ErrorBoundary>
          <View style={styles.fill}>
            <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
              <AppNavigator />
            </NavigationContainer>
            <OfflineStrip />
          </View>
          <SnackbarHost />
        </ErrorBoundary>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
