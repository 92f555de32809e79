import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppColors, AppFonts } from '@/theme';

import { Text } from '../Text';

const shownFor = 2000;

let text = '';
let timer: ReturnType<typeof setTimeout> | undefined;
/** One host a window: the screen's, and one in each open dialog. The newest lies on top and shows the text. */
let hosts: symbol[] = [];
const listeners = new Set<() => void>();

const changed = () => listeners.forEach((listener) => listener());
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Shows a short message over whatever is on the screen. It is dark grey whatever colour a caller names. */
export function fireSnackbar(message: string | undefined, _colour?: string) {
  if (!message) return;
  text = message;
  clearTimeout(timer);
  timer = setTimeout(() => {
    text = '';
    changed();
  }, shownFor);
  changed();
}

export function SnackbarHost() {
  const [own] = useState(() => Symbol('host'));
  const shown = useSyncExternalStore(subscribe, () => (hosts.at(-1) === own ? text : ''));

  useEffect(() => {
    hosts = [...hosts, own];
    changed();
    return () => {
      hosts = hosts.filter((host) => host !== own);
      changed();
    };
  }, [own]);

  if (!shown) return null;
  return (
    <View style={styles.place} pointerEvents="none">
      <View style={styles.strip} role="status" accessibilityLiveRegion="polite">
        <Text style={styles.text}>{shown}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: 8, zIndex: 9998, elevation: 9998 },
  strip: {
    backgroundColor: AppColors.DARL_GRAY,
    borderRadius: 6,
    paddingHorizontal: 16,
    paddingVertical: 14,
  },
  text: { color: AppColors.white_pure, fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 14, lineHeight: 20 },
});
