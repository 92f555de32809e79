/*
 * Asks for the camera when the screen gets focus and answers a refusal with one of two dialogs:
 * one asks again, the other opens the settings and then asks again. `leave` holds the last answer
 * and decides which dialog shows. The round ends with an answer that is neither 'denied' nor
 * 'never_ask_again'.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { Dialog } from '@/components/overlays/Dialog';
import { useLater } from '@/lib/useLater';
import { openAppSettings, type Leave } from '@/platform/ongoing';
import { askFor } from '@/platform/permissions';

const requestCameraPermission = () =>
  askFor('CAMERA', {
    title: 'Camera Permission',
    message: 'We need access to your camera to continue.',
    buttonPositive: 'OK',
    buttonNegative: 'Cancel',
  });

/** Asks for the camera whenever the editor comes to the front without it, until she allows it. */
export function CameraPermission() {
  // 'granted' also stands for "no dialog": it is the value before the first answer and while a new
  // question is pending.
  const [leave, setLeave] = useState<Leave>('granted');
  const isFocused = useIsFocused();
  const later = useLater();

  useEffect(() => {
    if (isFocused) void requestCameraPermission().then(setLeave);
  }, [isFocused]);

  // Hides the dialog before waiting. Without that, a second 'denied' would change no state and the
  // dialog would simply stay up.
  const askAgain = (after: number) => {
    setLeave('granted');
    later(after, () => requestCameraPermission().then(setLeave));
  };
  // Coming back from the settings doesn't change the navigation focus, so the effect above won't
  // ask again; this delayed question does.
  const openSettings = () => {
    openAppSettings();
    askAgain(3000);
  };

  return (
    <>
      <Dialog
        visible={isFocused && leave === 'denied'}
        title="Camera Permission Denied"
        text="This feature requires camera access."
        actions={[{ label: 'Try Again', onPress: () => askAgain(300) }]}
      />
      <Dialog
        visible={isFocused && leave === 'never_ask_again'}
        title="Camera Permission Blocked"
        text="Camera access has been permanently denied. You must enable it in Settings to continue."
        actions={[{ label: 'Open Settings', onPress: openSettings }]}
      />
    </>
  );
}
