/*
 * Shows a dialog whose two buttons share one path, answer, while going back merely closes it and
 * stores nothing.
 */
import { useNavigation } from '@react-navigation/native';

import { Dialog } from '@/components/overlays/Dialog';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { keep } from '@/lib/kept';

/** Asks her to allow notifications. The home screen asks already, so the letter doesn't show it at present. */
export function NotificationNotice({ visible, onClose }: { visible: boolean; onClose(): void }) {
  const navigation = useNavigation();
  // Both buttons store the same '1' and close the dialog; the flag decides only whether the
  // settings screen follows. Nothing is stored or closed until whenOnline runs the callback, and
  // closing doesn't wait for the write.
  const answer = (wantsSettings: boolean) =>
    void whenOnline(() => {
      void keep(AppKeys.noti_set_dialog, '1');
      onClose();
      if (wantsSettings) navigation.navigate('TestNotificationScreen');
    });
  return (
    <Dialog
      visible={visible}
      title="Important : Enable Notifications"
      text="Don't miss live event alerts. Turn on notification now!"
      onBack={onClose}
      actions={[
        { label: 'Update', onPress: () => answer(true) },
        { label: 'Later', onPress: () => answer(false) },
      ]}
    />
  );
}
