import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Dialog } from '@/components/overlays/Dialog';
import { EventBus } from '@/core/events';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import type { Language } from '@/domain/language';
import { getString } from '@/texts/account';

/** Tells her why an activity doesn't open. The event `live_class_events` with the name "pause_dialog" shows it. */
export function PauseNotice({ language }: { language: Language }) {
  const [isOpen, setOpen] = useState(false);
  const toggleModalAppPaused = () => void whenOnline(() => setOpen((open) => !open));

  useEffect(
    () =>
      EventBus.on(AppKeys.live_class_events, ({ name }: { name?: string }) => {
        if (name === 'pause_dialog') void whenOnline(() => setOpen(true));
      }),
    [],
  );

  return (
    <Dialog
      visible={isOpen}
      language={language}
      icon={<Image source={pictures.story_sq} style={styles.picture} />}
      title={getString(language, 'pause_title')}
      text={getString(language, 'pause_text')}
      onBack={toggleModalAppPaused}
      actions={[{ label: getString(language, 'okay'), onPress: toggleModalAppPaused }]}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 76, height: 76 } });
