import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LiveValue, useLive } from '@/lib/liveValue';
import { useKeyboardHeight } from '@/lib/useKeyboard';
import { AppColors, AppFonts } from '@/theme';

import { Text } from '../Text';

const shownFor = 2000;

const snackbar = new LiveValue({
  title: '',
  text: '',
  /** One host a window: the screen's, and one in each open dialog. The newest lies on top and shows the text. */
  hosts: [] as symbol[],
});
let timer: ReturnType<typeof setTimeout> | undefined;

/** Shows a short message under a title of its own. */
export function fireToast(title: string, text: string) {
  clearTimeout(timer);
  timer = setTimeout(() => snackbar.set({ text: '' }), shownFor);
  snackbar.set({ title, text });
}

/** Shows a short message over whatever is on the screen. It is dark grey whatever colour a caller names. */
export function fireSnackbar(message: string | undefined, _colour?: string) {
  if (message) fireToast('', message);
}

export function SnackbarHost() {
  const [own] = useState(() => Symbol('host'));
  const { title, text, hosts } = useLive(snackbar);
  // The window runs on under the navigation bar and the keyboard.
  const bottom = useSafeAreaInsets().bottom + useKeyboardHeight();

  useEffect(() => {
    snackbar.set({ hosts: [...snackbar.get().hosts, own] });
    return () => snackbar.set({ hosts: snackbar.get().hosts.filter((host) => host !== own) });
  }, [own]);

  if (!text || hosts.at(-1) !== own) return null;
  return (
    <View style={[styles.place, { bottom }]} pointerEvents="none">
      <View style={styles.strip} role="status" accessibilityLiveRegion="polite">
        {!!title && <Text style={styles.text}>{title}</Text>}
        <Text style={[styles.text, !!title && styles.underTitle]}>{text}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, padding: 8, zIndex: 9998, elevation: 9998 },
  strip: {
    backgroundColor: AppColors.DARL_GRAY,
    borderRadius: 6,
    paddingHorizontal: 16,
    paddingVertical: 14,
  },
  text: { color: AppColors.white_pure, fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 14, lineHeight: 20 },
  underTitle: { fontFamily: AppFonts.FONT_FAMILY_REGULAR },
});
