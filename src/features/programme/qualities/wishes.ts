import { saveDesireBabyAPI } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { announce } from '@/core/session/session';
import { request } from '@/core/useAnswer';
import { AppKeys } from '@/domain/appKeys';
import { keep } from '@/lib/kept';
import { LiveValue } from '@/lib/liveValue';

/** How the saving of her wishes stands; the screen that prepares her plan opens before the server has answered. */
export const wishes = new LiveValue<{ saving: 'running' | 'done' | 'failed' }>({ saving: 'done' });

/** Goes on while the next screen is shown, which brings her back if it fails. Tells whether they are saved. */
export async function saveWishes(choice: {
  desire_baby_activity: string;
  desire_baby_activity_guns: string;
}) {
  wishes.set({ saving: 'running' });
  const { failure } = await request(
    (token) => saveDesireBabyAPI(choice.desire_baby_activity, choice.desire_baby_activity_guns, token),
    () => true,
  );
  wishes.set({ saving: failure ? 'failed' : 'done' });
  if (failure) {
    setTimeout(() => fireSnackbar(failure.message), 200);
    return false;
  }
  await keep(AppKeys.call_dash, '');
  announce.qualities();
  return true;
}
