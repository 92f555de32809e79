import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import { getString } from '@/texts/moduleDetails';
import { AppColors, facesOf } from '@/theme';
import { ModuleLandingStyle as sheet } from '@/theme/sheets/ModuleLandingStyle';

import { LikeButton, Tag } from './ActionRow';
import { hasPlayer } from './media';
import type { PartProps } from './part';
import { clockText, lengthOf } from './practice';
import { usePractice } from './usePractice';
import { useActivity } from '../shared/activity/ActivityProvider';

/** The counter that goes along with her yoga. */
export function PracticeRow({ item }: PartProps) {
  const { user_lang } = useActivity().launch;
  const { seconds, isRunning, toggle, music } = usePractice({
    length: lengthOf(item.duration),
    hasMusic: !hasPlayer(item, true),
  });
  const { w500 } = facesOf(asLanguage(user_lang));

  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <LikeButton item={item} />
        <View style={styles.tags}>
          <Tag text={item.duration} hasClock />
          <Tag text={item.suitable_time} />
        </View>
      </View>
      <View style={[styles.line, styles.practice]}>
        <Text style={[sheet.txtCounter, styles.counter]} role="timer">
          {clockText(seconds)}
        </Text>
        {music && (
          <Pressable
            role="switch"
            aria-label={getString(user_lang, 'music')}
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
          <Text style={[styles.label, isRunning && styles.runningLabel, { fontFamily: w500 }]}>
            {getString(user_lang, isRunning ? 'pause' : 'start')}
          </Text>
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6, marginTop: 10, marginHorizontal: 13 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tags: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 8,
    marginRight: 7,
  },
  practice: {
    marginHorizontal: 7,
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
  label: { fontSize: 15, lineHeight: 24, color: AppColors.white_pure },
  runningLabel: { color: AppColors.THEME_PINK },
});
