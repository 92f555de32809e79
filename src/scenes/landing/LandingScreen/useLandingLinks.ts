/*
 * Leads from the landing page to whatever a link code or an earlier tap asked for. Codes are
 * mapped to actions through useLinkCodes. Taps made as a guest lie in global slots; once the user
 * is known to be signed in, handOver takes the first filled slot and opens its page, while
 * community and classes are replayed by hooks of their own. Most ways need the loaded user and do
 * nothing without one.
 */
import { useEffect, useEffectEvent } from 'react';

import { EventBus } from '@/core/events';
import { getGlobal, setGlobal } from '@/core/globalState';
import { navigate, openOverDashboard } from '@/core/navigation/navigationRef';
import { useIntentReplay } from '@/core/session/guest';
import type { DashboardUser } from '@/core/session/useDashboardUser';
import { userContext } from '@/core/session/userContext';
import { AppKeys } from '@/domain/appKeys';
import type { Kind } from '@/domain/liveClasses';
import { useLinkCodes } from '@/features/links/useLinkCodes';
import { joinWorkshop } from '@/features/workshops/joinWorkshop';

import { openClass } from './sessions';
import { explore, openFromLanding, type LandingPageName } from '../shared/openFromLanding';

/** Each page goes on from there with what she had tapped; null where none has to be opened for it. */
const pageOf = {
  isFromToolsAction: 'SmartTools',
  isFromProblemAction: 'ProblemLanding',
  isFromShareBottomAction: null,
  isFromActivityModuleAction: null,
  isFromBookEventAction: 'LiveWorkshop',
  isFromRecordedEventAction: 'LiveWorkshop',
  isFromCommunityAction: null,
} as const;
/**
 * The order of pageOf is the order of precedence: with both the tools and the problem slot filled,
 * tools is found first.
 */
const slots = Object.keys(pageOf) as (keyof typeof pageOf)[];

/** Where the codes of links lead from here, and what a guest had tapped before she signed in. */
export function useLandingLinks(user: DashboardUser | null) {
  // Gives null without a user, as the page can't be opened without her context.
  const openPage = (page: LandingPageName, title = '') =>
    user && openFromLanding(page, userContext(user.info, user.isGuest), title);
  // Passes no 'schedule', so openClass looks for a live class at the moment of the press.
  const joinClass = (kind: Kind) => user && openClass(kind, user);

  useLinkCodes(
    user,
    {
      book: () => openOverDashboard('Pnbook', { module_name: 'Dodador Book' }),
      sessions: () => {
        EventBus.emit(AppKeys.bottom_tab_state, { tabName: 'Session' });
        navigate('LandingNavigator', { screen: 'Tabs', params: { screen: 'Session' } });
      },
      book_event: () => openPage('LiveWorkshop', 'Live Workshops'),
      book_recorded_event: () => openPage('LiveWorkshop', 'Live Workshops'),
      live_yoga_class: () => joinClass('yoga'),
      weekly_yoga_class: () => joinClass('weekly'),
      tools: () => openPage('SmartTools', 'SmartTool'),
      problem_solution: () => openPage('ProblemLanding', 'ProblemLanding'),
      pn_info: () => openOverDashboard('IntroductionScreen'),
      pnworkshop: () => undefined,
    },
    // The dashboard finds the code and opens the activity.
    explore,
  );

  // Run from a timer, it reads the user of the latest render rather than the one from when the
  // timer was set.
  const handOver = useEffectEvent(() => {
    const slot = slots.find((name) => getGlobal(name));
    const intent = slot && getGlobal(slot);
    if (!user || !slot || !intent) return;
    // A tap that came from the home screen is left to the dashboard, whichever slot holds it.
    if (intent.parentScreen === 'HomeScreen') return explore();
    const workshop = getGlobal('isFromBookEventAction')?.item;
    if (workshop && 'isLive' in workshop && workshop.isLive === 1) {
      // Emptied before joining, so that the same tap can't be found here again and join twice.
      setGlobal({ isFromBookEventAction: null });
      return void joinWorkshop(workshop, user, 'LandingScreen');
    }
    // The slot isn't emptied on this way: SmartTools and ProblemLanding replay theirs after
    // opening. Slots with null open nothing here.
    const page = pageOf[slot];
    if (page) openPage(page);
  });
  // False for a guest and also while there is no user, since undefined === false doesn't hold.
  const isSignedIn = user?.isGuest === false;
  useEffect(() => {
    if (!isSignedIn) return;
    // Waits half a second before moving on; leaving the page or signing out within that time
    // cancels it.
    const timer = setTimeout(() => handOver(), 500);
    return () => clearTimeout(timer);
  }, [isSignedIn]);
  useIntentReplay(
    'isFromCommunityAction',
    isSignedIn,
    () => openOverDashboard('CommunityHome'),
    'LandingScreen',
  );
  // Any section other than 'weeklyclass' counts as yoga, a missing one too.
  useIntentReplay(
    'isFromClassesAction',
    isSignedIn,
    ({ sectionName }) => joinClass(sectionName === 'weeklyclass' ? 'weekly' : 'yoga'),
    'LandingScreen',
  );
}
