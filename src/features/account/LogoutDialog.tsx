import { logoutAPI } from '@/api';
import { Dialog } from '@/components/overlays/Dialog';
import { endSession, useAccountCall } from '@/core/session/session';
import { whenOnline } from '@/core/whenOnline';
import type { Language } from '@/domain/language';
import { getString } from '@/texts/menu';

interface Props {
  visible: boolean;
  language: Language;
  onClose(): void;
  /** The server has let her go; the phone forgets her next. */
  onLeaving?(): void;
}

/** Signs her out on the server first, and only then on the phone. */
export function LogoutDialog({ visible, language, onClose, onLeaving }: Props) {
  const { busy, run } = useAccountCall();
  // Once she has said yes, she is on her way out.
  const toggleModal = () => {
    if (!busy) void whenOnline(onClose);
  };

  const logOut = () =>
    run(async ({ token }) => {
      const answer = await logoutAPI(token);
      // 401: that sign-in is gone already.
      if (answer.status !== 200 && answer.status !== 401) return answer;
      onLeaving?.();
      await endSession('logout');
      return { status: 200 };
    });

  return (
    <Dialog
      visible={visible}
      language={language}
      title="logout"
      text={getString(language, 'logout_dialog')}
      onClose={toggleModal}
      actions={[
        { label: 'Yes', onPress: () => void logOut() },
        { label: 'Later', disabled: busy, onPress: toggleModal },
      ]}
      busy={busy}
    />
  );
}
