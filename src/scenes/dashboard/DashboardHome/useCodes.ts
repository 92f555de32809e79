/*
 * Maps the codes of links to actions on this page and hands them to `useLinkCodes` once the page
 * can carry them out. Some codes navigate, others go through the class status or the banners
 * passed in, so those must come from the same hooks that the page shows.
 */
import { goToPnBookHome, goToSessionHome, goToToolsHome } from '@/core/navigation/navHelpers';
import type { Navigation } from '@/core/navigation/routes';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { useLinkCodes } from '@/features/links/useLinkCodes';
import { useLater } from '@/lib/useLater';
import { useOpening } from '@/lib/useOpening';

import { openingOf } from './Activities';
import { useBannerActions } from './banners/useBannerActions';
import { offersRecording, type Banners } from './banners/useBanners';
import type { ClassStatus } from './classes/useClassStatus';
import type { HomeUser } from '../shared/homeUser';
import { useKept } from '../shared/useKept';

const nowhere = () => undefined;

/** Where the codes of links lead. They wait until she has chosen how to begin, and for the banners and classes. */
export function useCodes(user: HomeUser, navigation: Navigation, banners: Banners, classes: ClassStatus) {
  const hasBegun = useKept(AppKeys.intermidiate_option) === 'yes';
  const isOpening = useOpening(1500);
  const { openDetails, openSlots } = useBannerActions(user);
  const later = useLater();
  // Only 'loading' holds the codes back. A failed load lets them through, and the actions then
  // work with what there is: an empty banner list makes `book_event` do nothing.
  const isReady = hasBegun && !isOpening && banners.of.state !== 'loading' && classes.of.state !== 'loading';

  const areas = {
    book: () => goToPnBookHome(navigation),
    pn_info: () => whenOnline(() => navigation.navigate('IntroductionScreen')),
    pnworkshop: nowhere,
    sessions: () => goToSessionHome(navigation),
    live_yoga_class: () => classes.open('yoga'),
    weekly_yoga_class: () => classes.open('weekly'),
    // The first entry of type 'event' is taken; promotions in the same list are passed over.
    book_event: () => {
      const event = banners.list.find(({ main_type }) => main_type === 'event');
      if (event) openDetails(event);
    },
    // The offer is checked after the wait, not before it, and `openSlots` runs only if there are
    // live workshops and a recorded one not yet booked.
    book_recorded_event: () =>
      later(1700, () => offersRecording(banners) && openSlots(banners.recorded, 'No')),
    tools: () => goToToolsHome(navigation),
    problem_solution: nowhere,
  };
  // Null in place of the user is what keeps the codes waiting.
  useLinkCodes(isReady ? user : null, areas, undefined, openingOf(user));
}
