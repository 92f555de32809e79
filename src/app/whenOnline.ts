import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { AppColors } from '@/theme';

import { fireSnackbar } from './snackbar';
import { NO_INTERNET } from './texts/messages';

/** Does what a press asks for; offline it tells her why nothing happens. */
export async function whenOnline(work: () => unknown) {
  if (isOnline(await currentConnectivity())) await work();
  else fireSnackbar(NO_INTERNET, AppColors.red_color);
}
