/*
 * Waits on the event bus for a request to show the pause notice and closes it again on "Okay" or
 * back; both opening and closing go through `whenOnline`.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Dialog } from '@/components/overlays/Dialog';
import { EventBus } from '@/core/events';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';

/** Tells her, in English, why an activity doesn't open. The event `live_class_events` with the name "pause_dialog" shows it. */
export function PauseNotice() {
  const [isOpen, setOpen] = useState(false);
  const toggleModalAppPaused = () => void whenOnline(() => setOpen((open) => !open));

  // Subscribes once per mount and hands React what `EventBus.on` returns as the cleanup. The
  // handler uses no state but the setter, so it can't go stale.
  useEffect(
    () =>
      EventBus.on(AppKeys.live_class_events, ({ name }) => {
        // Sets true instead of toggling, so a repeated event leaves an open notice open.
        if (name === 'pause_dialog') void whenOnline(() => setOpen(true));
      }),
    [],
  );

  return (
    <Dialog
      visible={isOpen}
      icon={<Image source={pictures.story_sq} style={styles.picture} />}
      title={'Your app has been paused\u00a0currently.'}
      text='After successful conception, you can start your course activities by clicking on "resume app" option from left menu.'
      onBack={toggleModalAppPaused}
      actions={[{ label: 'Okay', onPress: toggleModalAppPaused }]}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 76, height: 76 } });
