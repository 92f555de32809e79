/*
 * Turns a tap on a banner into an action by its main_type: an event is joined, a promotion is
 * followed, and another kind opens its details.
 */
import { fireSnackbar } from '@/components/overlays/snackbar';
import { whenOnline } from '@/core/whenOnline';
import type { WorkshopEvent } from '@/domain/records/classes';
import { useWorkshopActions } from '@/features/workshops/useWorkshopActions';
import { openOutside } from '@/platform/links';
import { AppColors } from '@/theme';

import type { HomeUser } from '../../shared/homeUser';

function followPromotion({ redirection_type, redirection_to, redirection_url }: WorkshopEvent) {
  // Other values than 'yes', or a target of 'inapp', make the tap do nothing, without a message.
  if (redirection_type !== 'yes' || redirection_to === 'inapp') return;
  if (redirection_url) void openOutside(redirection_url);
  else fireSnackbar('URL not found....', AppColors.red_color);
}

/** What the taps on the banners do; this page asks nobody to sign in. */
export function useBannerActions({ language }: HomeUser) {
  const actions = useWorkshopActions({ isGuest: false, userLang: language });
  const press = (banner: WorkshopEvent) => {
    // Goes straight to join, while the other kinds pass through whenOnline first.
    if (banner.main_type === 'event') return actions.join(banner, { log: 'screen' });
    return whenOnline(() =>
      banner.main_type === 'promotional' ? followPromotion(banner) : actions.openDetails(banner),
    );
  };
  // press comes last, so it would win over an action of the same name.
  return { ...actions, press };
}
