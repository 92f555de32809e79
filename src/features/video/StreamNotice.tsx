/*
 * Lays a bubble over the picture of a stream, with either an error and its buttons or a spinner
 * and a waiting text. It keeps no state: the texts and the actions come from the player that shows
 * it, and the notice goes once both texts are empty.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

interface Props {
  error?: string;
  /** Said while the stream isn't ready; nothing once it plays. */
  waiting?: string | false;
  /**
   * Tightens the bubble and shrinks the spinner; the texts and buttons keep their size.
   */
  isSmall?: boolean;
  /**
   * Offered with an error only; while the stream is waiting there is no button.
   */
  onRetry(): void;
  /** With it the notice of an error can also play and pause. */
  playing?: { isPaused: boolean; togglePaused(): void };
}

/** Over a stream's picture: that it is on its way, or what went wrong. */
export function StreamNotice({ error, waiting, isSmall, onRetry, playing }: Props) {
  if (!error && !waiting) return null;
  // An error goes before the waiting text, so with both given no spinner is shown. Its text is cut
  // after two lines.
  return (
    <View style={styles.layer}>
      {error ? (
        <View role="alert" style={[styles.bubble, isSmall ? styles.small : styles.wide]}>
          <Text style={styles.title}>Playback issue</Text>
          <Text style={styles.text} numberOfLines={2}>
            {error}
          </Text>
          <View style={styles.buttons}>
            <NoticeButton title="Retry" colour="#0a84ff" onPress={onRetry} />
            {playing && (
              <NoticeButton
                title={playing.isPaused ? 'Play' : 'Pause'}
                colour="#444"
                onPress={playing.togglePaused}
              />
            )}
          </View>
        </View>
      ) : (
        <View style={[styles.bubble, isSmall && styles.small]}>
          <Spinner size={isSmall ? 'small' : 'large'} color={AppColors.white_pure} />
          <Text style={styles.text}>{waiting}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * With 6 more above and below, a button 32 high can be touched over 44. The gap of 12 between two
 * buttons is just used up by 6 from each, so their touch areas meet without overlapping.
 */
const NoticeButton = (props: { title: string; colour: string; onPress(): void }) => (
  <Pressable
    role="button"
    hitSlop={6}
    onPress={props.onPress}
    style={[styles.button, { backgroundColor: props.colour }]}
  >
    <Text style={styles.buttonText}>{props.title}</Text>
  </Pressable>
);

/**
 * Touches beside the bubble pass through the layer to the video and its controls. A small bubble
 * grows with its text up to 92% of the width, while a wide one always takes 80%.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  bubble: {
    alignItems: 'center',
    gap: 6,
    paddingVertical: 12,
    paddingHorizontal: 18,
    borderRadius: 14,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  wide: { width: '80%' },
  small: { gap: 3, paddingVertical: 6, paddingHorizontal: 10, maxWidth: '92%' },
  title: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: 14, color: AppColors.white_pure },
  text: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 12,
    textAlign: 'center',
    color: '#e5e5e5',
  },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 4 },
  button: { minWidth: 72, minHeight: 32, justifyContent: 'center', alignItems: 'center', borderRadius: 8 },
  buttonText: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: 13, color: AppColors.white_pure },
});
