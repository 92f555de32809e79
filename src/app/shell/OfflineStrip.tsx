/*
 * Keeps one flag, whether the phone is offline, and draws a strip at the top while it is set. The
 * flag is fed from two sides: a question asked on mount and on Retry, and a listener that reports
 * later changes. Both pass through isOnline, so they agree on what counts as offline.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Text } from '@/components/Text';
import { currentConnectivity, isOnline, onConnectivity } from '@/platform/connectivity';
import { AppColors } from '@/theme';

/** Lies over every screen while the phone is offline; it moves nothing, and touches beside it reach the screen. */
export function OfflineStrip() {
  // Starts as online, so the strip does not flash up at launch before the first answer has come.
  const [isOffline, setOffline] = useState(false);
  const check = () => void currentConnectivity().then((now) => setOffline(!isOnline(now)));

  useEffect(() => {
    check();
    // What onConnectivity returns becomes the effect's cleanup, which React runs on unmount.
    return onConnectivity((now) => setOffline(!isOnline(now)));
  }, []);

  if (!isOffline) return null;
  return (
    <View style={styles.place}>
      <SafeAreaView edges={['top']}>
        <LinearGradient
          colors={[AppColors.THEME_PINK, '#FF5C8A', AppColors.LinerFirst]}
          start={left}
          end={right}
          style={styles.strip}
        >
          <View style={styles.dot} />
          <Text style={styles.text} role="status">
            No internet connection
          </Text>
          <Pressable
            role="button"
            hitSlop={10}
            onPress={check}
            style={({ pressed }) => [styles.retry, pressed && styles.pressed]}
          >
            <Text style={styles.retryText}>Retry</Text>
          </Pressable>
        </LinearGradient>
      </SafeAreaView>
    </View>
  );
}

/**
 * Gradient points are fractions of the strip's size: with y at 0.5 in both, the colours run level
 * from the left edge (x 0) to the right edge (x 1).
 */
const left = { x: 0, y: 0.5 };
const right = { x: 1, y: 0.5 };

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 9999,
    elevation: 9999,
    pointerEvents: 'box-none',
  },
  strip: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14, paddingVertical: 10 },
  dot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    marginRight: 10,
    backgroundColor: 'rgba(255, 255, 255, 0.95)',
  },
  text: { flex: 1, color: AppColors.white_pure, fontSize: 13, fontWeight: '700' },
  retry: {
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.3)',
    backgroundColor: 'rgba(255, 255, 255, 0.22)',
  },
  pressed: { opacity: 0.8 },
  retryText: { color: AppColors.white_pure, fontSize: 12, fontWeight: '800' },
});
