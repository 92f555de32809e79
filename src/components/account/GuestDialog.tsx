/*
 * Draws the sign-in invitation from the shared `guestDialog` state: `open` decides whether it is
 * visible and `about` picks its text. Both ways out go through `whenOnline`. Continue stores a
 * flag, closes the dialog and then moves to the login screen.
 */
import { setGlobal, useGlobal } from '@/app/globalState';
import { goToLoginscreen } from '@/app/navHelpers';
import { navigationRef } from '@/app/navigationRef';
import { getString } from '@/app/texts/guest';
import { whenOnline } from '@/app/whenOnline';
import { Dialog } from '@/components/Dialog';
import { AppKeys } from '@/domain/appKeys';
import { asLanguage } from '@/domain/language';
import { LocalStore } from '@/platform/stores';

/** Invites a guest to sign in. The app shows one; `askSignIn` opens it from anywhere. */
export function GuestDialog() {
  const dialog = useGlobal('guestDialog');
  const language = asLanguage(useGlobal('userInfo')?.user_lang);
  if (!dialog) return null;

  // Only `open` changes, so `about` still picks the same text once the dialog is closed.
  const close = () => setGlobal({ guestDialog: { ...dialog, open: false } });
  const signIn = async () => {
    // A failed write is swallowed, so that it can't keep the guest from the login screen.
    await LocalStore.set(AppKeys.purpose_screen, 'no').catch(() => undefined);
    close();
    goToLoginscreen(navigationRef);
  };

  return (
    <Dialog
      visible={dialog.open}
      language={language}
      title={getString(language, 'guest_login_title')}
      text={getString(language, dialog.about === 'report' ? 'guest_login_text_report' : 'guest_login_text')}
      onClose={() => void whenOnline(close)}
      actions={[{ label: 'Continue', onPress: () => void whenOnline(signIn) }]}
    />
  );
}
