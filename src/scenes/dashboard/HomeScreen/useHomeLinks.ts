/*
 * Maps each link code to a way through the app: a direct navigation, a switch of tab, or a class
 * opened by the function that useHomeClasses returns. Switching tabs takes two steps, an event
 * with the tab's name and a dispatched navigation, and opening a card adds a delayed event to
 * them.
 */
import { CommonActions } from '@react-navigation/native';

import { EventBus } from '@/core/events';
import type { Navigation, TabRoute } from '@/core/navigation/routes';
import { useIntentReplay } from '@/core/session/guest';
import { userContext } from '@/core/session/userContext';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys, SharedKeys } from '@/domain/appKeys';
import { useLinkCodes } from '@/features/links/useLinkCodes';
import { useLater } from '@/lib/useLater';

import type { Card } from './ExtraCareHub/CareCard';
import { useHomeClasses } from './useHomeClasses';
import type { HomeUser } from '../shared/homeUser';

/** Where the codes of links and announcements lead, and what a guest had tapped before she signed in. */
export function useHomeLinks(user: HomeUser | null, navigation: Navigation) {
  const openClass = useHomeClasses(user, navigation);
  const later = useLater();

  const openTab = (tabName: TabRoute, route: 'HomeScreen' | 'Session') => {
    EventBus.emit(AppKeys.bottom_tab_state, { tabName });
    navigation.dispatch(CommonActions.navigate(route));
  };
  // Spreading null adds nothing, so without a user the screen gets its title and no more.
  const openWorkshops = () =>
    navigation.navigate('BookWorkshopNew', {
      ...(user && userContext(user.info, user.isGuest)),
      screenTitle: 'Book Workshop',
    });
  const openCard = (route: Card) => {
    openTab('Home', 'HomeScreen');
    // The card is asked for 1500 ms after the tab switch, which leaves the home page time to come
    // up first.
    later(1500, () => EventBus.emit(SharedKeys.open_care_card, { route }));
  };

  useLinkCodes(user, {
    book: () => navigation.navigate('Pnbook'),
    pn_info: () => whenOnline(() => navigation.navigate('IntroductionScreen')),
    pnworkshop: () => undefined,
    sessions: () => openTab('Session', 'Session'),
    live_yoga_class: () => openClass('yoga', { askGuest: false }),
    weekly_yoga_class: () => openClass('weekly', { askGuest: false }),
    book_event: openWorkshops,
    book_recorded_event: openWorkshops,
    tools: () => openCard('SmartTools'),
    problem_solution: () => openCard('ProblemLanding'),
  });

  // The second argument turns true with the first loaded user, guest or not.
  useIntentReplay('isFromCommunityAction', user !== null, () => navigation.navigate('CommunityHome'));
}
