/*
 * Shows a card with one changing message and a login button next to it. useRotation supplies the
 * position of the current key and whether it is shown; Fade turns that flag into the animation,
 * and the text is looked up anew on each render. Pressing the button only calls the handler passed
 * in.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Fade } from '@/components/motion/Fade';
import { useRotation } from '@/components/motion/useRotation';
import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import { getLangString } from '@/texts/guestStrip';
import { AppColors, AppFonts, facesOf, lifted, scale } from '@/theme';

interface Props {
  language?: string;
  user_type?: string;
  onLoginPress?: () => void;
}

const keys = ['masterclass', 'today', 'lifestyle'] as const;
/**
 * Goes to both useRotation and Fade, so that the timing of the rotation and the animation agree.
 */
const fade = 800;

/** Tells a guest, one line after the other, what waits for her once she has signed in. */
export function RotatingTextWithLogin({ language, user_type, onLoginPress }: Props) {
  // The period makes room for a fade in and a fade out besides the 1800 in between: 1800 + 2 * 800
  // = 3400.
  const { position, isShown } = useRotation(keys.length, { period: 1800 + 2 * fade, fade, fadesIn: true });
  // Planners have their own count; any other user_type, or none, gets the pregnant one. It is
  // passed along with whichever message is current.
  const count = getLangString(language, user_type === 'planner' ? 'count_planner' : 'count_preg');
  return (
    <View style={styles.card}>
      <Fade shown={isShown} duration={fade} style={styles.message}>
        <Text style={[styles.text, { fontFamily: facesOf(asLanguage(language)).w400 }]}>
          {getLangString(language, keys[position]!, { count })}
        </Text>
      </Fade>
      <Pressable
        role="button"
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        onPress={onLoginPress}
      >
        <Text style={styles.label}>Login</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 60,
    marginHorizontal: 15,
    marginTop: 12,
    padding: 8,
    paddingLeft: 14,
    borderRadius: 16,
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
  message: { flex: 1 },
  text: { fontSize: scale(12), lineHeight: scale(18), color: AppColors.BLACK },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 12,
    backgroundColor: AppColors.THEME_PINK,
  },
  pressed: { opacity: 0.8 },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: scale(13), color: AppColors.white_pure },
});
