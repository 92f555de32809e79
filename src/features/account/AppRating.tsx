/*
 * Asks for a rating in stars and sends it where it belongs. `RatingDialog` collects stars and
 * words, and `submit` decides between the store and the server. The parent owns `visible`, so
 * closing means calling `onClose`.
 */
import { rateReviewAPI } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { useAccountCall } from '@/core/session/session';
import type { Language } from '@/domain/language';
import { storePage } from '@/features/support/support';
import { osName } from '@/platform/device';
import { openOutside } from '@/platform/links';

import { RatingDialog } from './RatingDialog';

interface Props {
  visible: boolean;
  language: Language;
  onClose(): void;
}

/** Five stars belong in Android's store; with fewer she tells us what is missing. */
export function AppRating({ visible, language, onClose }: Props) {
  const { busy, run } = useAccountCall();

  const submit = async (stars: number, review: string) => {
    // Five stars never reach `rateReviewAPI`: the dialog closes, and on Android the store page
    // opens.
    if (stars === 5) {
      onClose();
      if (osName === 'android') void openOutside(storePage);
      return;
    }
    const answer = await run(({ user_key, token }) => rateReviewAPI(user_key, stars, review, token));
    // Without an answer the dialog stays open, so she can send again.
    if (!answer) return;
    onClose();
    // The server's message follows 700 ms after the dialog was told to close.
    setTimeout(() => fireSnackbar(answer.message), 700);
  };

  return (
    <RatingDialog
      visible={visible}
      language={language}
      busy={busy}
      onCancel={onClose}
      onSubmit={(stars, review) => void submit(stars, review)}
    />
  );
}
