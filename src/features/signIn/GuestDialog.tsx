/*
 * Draws the guest's invitation from the global `guestDialog` and closes it by writing to that same
 * global, so it keeps no state of its own. Both closing and going on to the login pass through
 * `whenOnline`.
 */
import { Dialog } from '@/components/overlays/Dialog';
import { setGlobal, useGlobal } from '@/core/globalState';
import { openLogin } from '@/core/session/guest';
import { whenOnline } from '@/core/whenOnline';
import { asLanguage } from '@/domain/language';
import { getString } from '@/texts/guest';

/**
 * Keyed by the dialog's `about`; a new reason to ask needs its text here.
 */
const texts = {
  account: 'guest_login_text',
  choice: 'guest_login_text_choice',
  report: 'guest_login_text_report',
} as const;

/** Invites a guest to sign in. The app shows one; `askSignIn` opens it from anywhere. */
export function GuestDialog() {
  const dialog = useGlobal('guestDialog');
  const language = asLanguage(useGlobal('userInfo')?.user_lang);
  if (!dialog) return null;

  // Only `open` changes: `about` stays, so the dialog remains mounted with its text while
  // `visible` turns false.
  const close = () => setGlobal({ guestDialog: { ...dialog, open: false } });
  const signIn = () => {
    close();
    return openLogin();
  };

  return (
    <Dialog
      visible={dialog.open}
      language={language}
      title={getString(language, 'guest_login_title')}
      text={getString(language, texts[dialog.about])}
      onClose={() => void whenOnline(close)}
      actions={[{ label: 'Continue', onPress: () => void whenOnline(signIn) }]}
    />
  );
}
