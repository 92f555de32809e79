/*
 * Sets a timer line below the usual action row: the time, a music switch where there is music, and
 * a button to start or pause. The count and the running state live in usePractice; this component
 * draws them and hands the presses back.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';
import { ModuleLandingStyle as sheet } from '@/theme/sheets/ModuleLandingStyle';

import { ActionRow } from './ActionRow';
import { hasPlayer } from './media';
import type { PartProps } from './part';
import { clockText, lengthOf } from './practice';
import { usePractice } from './usePractice';

/** The counter that goes along with her yoga. */
export function PracticeRow({ item, besides }: PartProps) {
  const spoken = useSpoken();
  // The length comes from the item's duration text. Music is asked for only when the item has no
  // player of its own, and the switch is left out if the hook returns no music.
  const { seconds, isRunning, toggle, music } = usePractice({
    length: lengthOf(item.duration),
    hasMusic: !hasPlayer(item, true),
  });

  // The music switch is only an icon, so its name and state reach screen readers through the aria
  // props. The button's label names what the next press does: 'pause' while running, otherwise
  // 'start', also after a pause.
  return (
    <View>
      <ActionRow item={item} besides={besides} />
      <View style={styles.practice}>
        <Text style={[sheet.txtCounter, styles.counter]} role="timer">
          {clockText(seconds)}
        </Text>
        {music && (
          <Pressable
            role="switch"
            aria-label={spoken('Music')}
            aria-checked={music.isOn}
            style={styles.sound}
            onPress={music.toggle}
          >
            <Image
              source={music.isOn ? pictures.ic_sound_onn : pictures.ic_sound_off}
              style={styles.soundIcon}
              tintColor={AppColors.THEME_PINK}
            />
          </Pressable>
        )}
        <Pressable
          role="button"
          style={({ pressed }) => [styles.button, isRunning && styles.running, pressed && styles.pressed]}
          onPress={toggle}
        >
          <Text style={[styles.label, isRunning && styles.runningLabel]}>
            {isRunning ? 'pause' : 'start'}
          </Text>
        </Pressable>
      </View>
    </View>
  );
}

/**
 * Digits of equal width keep the time from shifting as it counts. The button keeps its pink border
 * in both states, so it still has an outline when it turns white, and its least width steadies it
 * while the label changes.
 */
const styles = StyleSheet.create({
  practice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 6,
    marginHorizontal: 20,
    paddingVertical: 10,
    paddingLeft: 18,
    paddingRight: 10,
    borderRadius: 18,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  counter: {
    flex: 1,
    fontSize: 26,
    lineHeight: 34,
    fontVariant: ['tabular-nums'],
    color: AppColors.DARL_GRAY,
  },
  sound: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  soundIcon: { width: 26, height: 26 },
  button: {
    minWidth: 104,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: AppColors.THEME_PINK,
    borderRadius: 22,
    backgroundColor: AppColors.THEME_PINK,
  },
  running: { backgroundColor: AppColors.white_pure },
  pressed: { opacity: 0.8 },
  label: {
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 15,
    lineHeight: 24,
    color: AppColors.white_pure,
  },
  runningLabel: { color: AppColors.THEME_PINK },
});
