/*
 * Shows the one stage of a recorded workshop that applies now: booking a time, counting down to
 * it, or watching before it expires. The stage and the time left are derived from the record and
 * the clock on each render, so nothing here has to be reset when one stage gives way to the next.
 * Booking and watching are left to the parent through the two callbacks.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { GradientButton } from '@/components/GradientButton';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { wordedClock } from '@/domain/live';
import type { MaybeRecordedEvent } from '@/domain/records/classes';
import { recordedPhase } from '@/domain/workshops';
import { useNow } from '@/lib/useNow';
import { getString } from '@/texts/workshops';
import { AppColors, AppFonts, facesOf, scale } from '@/theme';
import { LandingScreenStyle as sheet } from '@/theme/sheets/LandingScreenStyle';
import { SmartToolsStyle as tools } from '@/theme/sheets/SmartToolsStyle';

interface Props {
  /**
   * May be undefined, and is handed to `recordedPhase` as it is; the phase "none" then decides
   * whether anything is drawn.
   */
  recorded: MaybeRecordedEvent | undefined;
  language: Language;
  /** "Yes" changes the time that she has booked. */
  onSlots(change: 'Yes' | 'No'): void;
  /**
   * The link comes trimmed, or undefined if the record has none, so the receiver must cope with
   * both.
   */
  onWatch(link?: string): void;
}

/** The recorded workshop: she books a time, waits for it, and watches. */
export function RecordedWorkshop({ recorded, language, onSlots, onWatch }: Props) {
  // `msLeft` belongs to the phase: while waiting it is shown as the countdown, while running as
  // the time to expiry. The clock's hook has to stay above the early return, or the number of
  // hooks would change between renders.
  const { phase, msLeft } = recordedPhase(recorded, useNow(1000));
  const { w400, w700 } = facesOf(language);
  if (phase === 'none') return null;

  // The lead text of a stage, in the regular face of the workshop's language. The type of `key`
  // admits just the two texts that are used below.
  const text = (key: 'landing_preg_22' | 'request_recording_unlock_1') => (
    <Text style={[tools.recordedHeadText, styles.text, { fontFamily: w400 }]}>
      {getString(language, key)}
    </Text>
  );
  // The heading stands in all three stages and the box below it holds the part for one of them.
  // Translated texts get the language's own face; the fixed English ones keep the face from their
  // styles. "Book Slot" sends "No" because there is no booked time to change yet, "Change Time"
  // sends "Yes".
  return (
    <View>
      <Text role="heading" style={[tools.HeaderText, styles.heading, { fontFamily: w700 }]}>
        {getString(language, 'landing_preg_21')}
        {'\n'}
        <Text style={styles.pink}>{getString(language, 'landing_preg_21_bold')}</Text>
      </Text>
      <View style={tools.recordedConatiner}>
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
            <Pressable
              role="button"
              style={[sheet.bookSlotButtonContiner, styles.button, styles.change]}
              onPress={() => onSlots('Yes')}
            >
              <Text style={sheet.recordedSlottext}>Change Time</Text>
            </Pressable>
          </>
        )}
        {phase === 'running' && (
          <>
            <Text style={styles.live}>⦿ Live now</Text>
            <Text style={[tools.recordedHeadText, styles.text]}>Expire in {wordedClock(msLeft)}</Text>
            <Action title="Click here to watch" onPress={() => onWatch(recorded?.recorded_link_1?.trim())} />
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The gradient button shared by the booking and the watching stage, so that both keep the same
 * size and text style.
 */
const Action = (props: { title: string; onPress(): void }) => (
  <GradientButton
    {...props}
    style={[sheet.bookSlotButtonContiner, styles.button]}
    textStyle={sheet.recordedSlottext}
  />
);

/**
 * Must stay above `styles`: `StyleSheet.create` runs while the module loads and reads `bold` at
 * once.
 */
const { FONT_FAMILY_EN_700: bold } = AppFonts;

/**
 * `change` comes last in its button's style array, so its green wins over a background from the
 * sheet.
 */
const styles = StyleSheet.create({
  heading: { fontSize: scale(20), lineHeight: scale(30), textAlign: 'center', color: AppColors.headerColorP },
  pink: { color: AppColors.THEME_PINK },
  text: { lineHeight: scale(22) },
  countdown: { marginTop: 6, fontFamily: bold, fontSize: scale(16), color: AppColors.DEEP_PINK },
  live: { marginBottom: 6, fontFamily: bold, fontSize: scale(13), color: AppColors.ERROR_COLOR },
  button: { minHeight: 44, justifyContent: 'center', marginBottom: 0 },
  change: { backgroundColor: AppColors.GREEN },
});
