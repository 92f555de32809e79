import { Pressable, StyleSheet, View } from 'react-native';

import { GradientButton } from '@/components/GradientButton';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { wordedClock } from '@/domain/live';
import type { MaybeRecordedEvent } from '@/domain/records/classes';
import { recordOf } from '@/domain/records/listOf';
import { recordedPhase } from '@/domain/workshops';
import { useNow } from '@/lib/useNow';
import { getString } from '@/texts/workshops';
import { AppColors, AppFonts, facesOf, lifted, scale } from '@/theme';

interface Props {
  recorded: MaybeRecordedEvent | undefined;
  language: Language;
  /** "Yes" changes the time that she has booked. */
  onSlots(change: 'Yes' | 'No'): void;
  onWatch(link?: string): void;
}

/** The recorded workshop: she books a time, waits for it, and watches. */
export function RecordedWorkshop({ recorded, language, onSlots, onWatch }: Props) {
  const { phase, msLeft } = recordedPhase(recorded, useNow(1000));
  const { w400, w700 } = facesOf(language);
  if (phase === 'none') return null;

  const text = (key: 'landing_preg_22' | 'request_recording_unlock_1') => (
    <Text style={[styles.text, { fontFamily: w400 }]}>{getString(language, key)}</Text>
  );
  return (
    <View>
      <Text role="heading" style={[styles.heading, { fontFamily: w700 }]}>
        {getString(language, 'landing_preg_21')}{' '}
        <Text style={styles.pink}>{getString(language, 'landing_preg_21_bold')}</Text>
      </Text>
      <View style={styles.box}>
        {phase === 'unbooked' && (
          <>
            {text('landing_preg_22')}
            <Action title="Book Slot" onPress={() => onSlots('No')} />
          </>
        )}
        {phase === 'waiting' && (
          <>
            {text('request_recording_unlock_1')}
            <Text style={styles.countdown}>{wordedClock(msLeft)}</Text>
            <Pressable role="button" style={[styles.button, styles.change]} onPress={() => onSlots('Yes')}>
              <Text style={styles.buttonText}>Change Time</Text>
            </Pressable>
          </>
        )}
        {phase === 'running' && (
          <>
            <Text style={styles.live}>⦿ Live now</Text>
            <Text style={styles.text}>Expire in {wordedClock(msLeft)}</Text>
            <Action
              title="Click here to watch"
              onPress={() => onWatch(recordOf(recorded)?.recorded_link_1?.trim())}
            />
          </>
        )}
      </View>
    </View>
  );
}

const Action = (props: { title: string; onPress(): void }) => (
  <GradientButton {...props} style={styles.button} textStyle={styles.buttonText} />
);

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_700: bold } = AppFonts;

const styles = StyleSheet.create({
  heading: {
    fontSize: scale(17),
    lineHeight: scale(27),
    textAlign: 'center',
    color: AppColors.headerColorP,
  },
  pink: { color: AppColors.THEME_PINK },
  box: {
    alignItems: 'center',
    marginTop: 12,
    padding: 18,
    borderRadius: 20,
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
  text: {
    fontFamily: regular,
    fontSize: scale(14),
    lineHeight: scale(22),
    textAlign: 'center',
    color: AppColors.LIGHT_GRAY,
  },
  countdown: { marginTop: 6, fontFamily: bold, fontSize: scale(16), color: AppColors.THEME_PINK },
  live: { marginBottom: 6, fontFamily: bold, fontSize: scale(13), color: '#D32F2F' },
  button: {
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 16,
    marginBottom: 0,
    paddingVertical: 8,
    paddingHorizontal: 32,
    borderRadius: 23,
  },
  change: { backgroundColor: AppColors.GREEN },
  buttonText: { fontFamily: bold, fontSize: scale(14), color: AppColors.white_pure },
});
