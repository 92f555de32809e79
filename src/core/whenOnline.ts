import { fireSnackbar } from '@/components/overlays/snackbar';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { NO_INTERNET } from '@/texts/messages';
import { AppColors } from '@/theme';

/** Does what a press asks for; offline it tells her why nothing happens. */
export async function whenOnline<Result>(work: () => Result): Promise<Awaited<Result> | undefined> {
  if (isOnline(await currentConnectivity())) return await work();
  fireSnackbar(NO_INTERNET, AppColors.red_color);
  return undefined;
}
