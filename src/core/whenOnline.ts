import { fireSnackbar } from '@/components/overlays/snackbar';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { NO_INTERNET } from '@/texts/messages';
import { AppColors } from '@/theme';

const tellOffline = () => fireSnackbar(NO_INTERNET, AppColors.red_color);

/** Does what a press asks for; offline it tells her why nothing happens, unless the caller has a way of its own. */
export async function whenOnline<Result>(
  work: () => Result,
  ifOffline: () => void = tellOffline,
): Promise<Awaited<Result> | undefined> {
  if (isOnline(await currentConnectivity())) return await work();
  ifOffline();
  return undefined;
}

/** For a screen that goes on without a connection, with what the phone has kept. */
export async function warnIfOffline() {
  if (!isOnline(await currentConnectivity())) tellOffline();
}
