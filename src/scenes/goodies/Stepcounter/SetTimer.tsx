/*
 * Shows the walking time with the buttons that fit the state of the walk. That state lives in
 * walkTimer and not in this component, which reads it through a hook and calls plain functions to
 * change it. Starting goes through a permission request first, and a refusal opens one of two
 * dialogs. Stopping is handed to the caller.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Dialog } from '@/components/overlays/Dialog';
import { Loader } from '@/components/overlays/Loader';
import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import { hoursMinutesSeconds } from '@/domain/clock';
import { askForOngoing, openAppSettings, type Leave } from '@/platform/ongoing';
import { AppColors, AppFonts } from '@/theme';

import { sheet } from './sheet';
import { openWalk, pauseWalk, resumeWalk, startWalk, useWalkTimer } from './walkTimer';

/** Starts, pauses and ends a walk. */
export function SetTimer({ onStop }: { onStop: () => void }) {
  const { state, seconds, isSaving } = useWalkTimer();
  // "granted" doubles as "nothing to tell": neither dialog matches it, so closing one means
  // setting it back.
  const [refused, setRefused] = useState<Leave>('granted');
  // Runs once per mount. `void` drops the result, because an effect may return nothing but a
  // cleanup function.
  useEffect(() => void openWalk(), []);

  // The walk starts after the answer has come and only if it is "granted". Resuming does not pass
  // through here and so does not ask again.
  const start = async () => {
    const leave = await askForOngoing();
    if (leave === 'granted') startWalk();
    else setRefused(leave);
  };

  // Idle shows Start, running shows Pause and Stop, and paused shows Resume and Stop. Stop merely
  // calls onStop; the walk does not end in this component.
  return (
    <View style={[sheet.card, styles.card]}>
      <Text style={styles.time} role="timer">
        {hoursMinutesSeconds(seconds)}
      </Text>
      <View style={styles.buttons}>
        {state === 'idle' && <PinkButton title="Start" style={styles.button} onPress={() => void start()} />}
        {state === 'running' && <PinkButton title="Pause" style={styles.button} onPress={pauseWalk} />}
        {state === 'paused' && <PinkButton title="Resume" style={styles.button} onPress={resumeWalk} />}
        {state !== 'idle' && <PinkButton plain title="Stop" style={styles.button} onPress={onStop} />}
      </View>
      <Loader isLoading={isSaving} />
      <Refusal refused={refused} onClose={() => setRefused('granted')} />
    </View>
  );
}

/**
 * Tells the two refusals apart. After "denied" she can press Start and be asked again, so an OK is
 * enough; after "never_ask_again" the system shows no more requests, and the way leads through the
 * settings.
 */
const Refusal = ({ refused, onClose }: { refused: Leave; onClose: () => void }) => {
  // Closes first, so the dialog is not still open when she comes back from the settings.
  const openSettings = () => {
    onClose();
    openAppSettings();
  };
  return (
    <>
      <Dialog
        visible={refused === 'denied'}
        title="Permission Required"
        text="Notification permission is required to start the timer."
        onBack={onClose}
        actions={[{ label: 'OK', onPress: onClose }]}
      />
      <Dialog
        visible={refused === 'never_ask_again'}
        title="Permission Blocked"
        text="Please enable notification permission in settings to start the timer."
        onBack={onClose}
        actions={[
          { label: 'Open Settings', onPress: openSettings },
          { label: 'Cancel', onPress: onClose },
        ]}
      />
    </>
  );
};

/**
 * Digits of equal width keep the time from shifting sideways as the seconds change.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, overflow: 'hidden' },
  time: {
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 32,
    lineHeight: 40,
    fontVariant: ['tabular-nums'],
    color: AppColors.DARL_GRAY,
  },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'center', gap: 12 },
  button: { flex: 1, maxWidth: 200 },
});
