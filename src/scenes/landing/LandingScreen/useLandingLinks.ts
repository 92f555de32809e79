import { useEffect, useEffectEvent } from 'react';

import { getGlobal } from '@/core/globalState';
import { goToSessionHome } from '@/core/navigation/navHelpers';
import { openOverDashboard, navigationRef } from '@/core/navigation/navigationRef';
import { useIntentReplay } from '@/core/session/guest';
import type { DashboardUser } from '@/core/session/useDashboardUser';
import { userContext } from '@/core/session/userContext';
import type { Kind } from '@/domain/liveClasses';
import { joinClass } from '@/features/classes/joinClass';
import { useLinkCodes } from '@/features/links/useLinkCodes';

import { liveClassOf } from './liveClassOf';
import { explore, openFromLanding, type LandingPageName } from '../shared/openFromLanding';

/** Each page goes on from there with what she had tapped. */
const pageOf = {
  isFromToolsAction: 'SmartTools',
  isFromProblemAction: 'ProblemLanding',
  isFromBookEventAction: 'LiveWorkshop',
  isFromRecordedEventAction: 'LiveWorkshop',
} as const;
const slots = Object.keys(pageOf) as (keyof typeof pageOf)[];

/** Where the codes of links lead from here, and what a guest had tapped before she signed in. */
export function useLandingLinks(user: DashboardUser | null) {
  const openPage = (page: LandingPageName, title = '') =>
    user && openFromLanding(page, userContext(user.info, user.isGuest), title);
  const openClass = (kind: Kind) => user && joinClass(kind, liveClassOf(kind, user.info), user, ownClass);

  useLinkCodes(
    user,
    {
      book: () => openOverDashboard('Pnbook', { module_name: 'Dodador Book' }),
      sessions: () => goToSessionHome(navigationRef),
      book_event: () => openPage('LiveWorkshop', 'Live Workshops'),
      book_recorded_event: () => openPage('LiveWorkshop', 'Live Workshops'),
      live_yoga_class: () => openClass('yoga'),
      weekly_yoga_class: () => openClass('weekly'),
      tools: () => openPage('SmartTools', 'SmartTool'),
      problem_solution: () => openPage('ProblemLanding', 'ProblemLanding'),
      pn_info: () => openOverDashboard('IntroductionScreen'),
      pnworkshop: () => undefined,
    },
    // The dashboard finds the code and opens the activity.
    explore,
  );

  const handOver = useEffectEvent(() => {
    const slot = slots.find((name) => getGlobal(name));
    if (!slot) return;
    if (getGlobal(slot)?.parentScreen === 'HomeScreen') explore();
    else openPage(pageOf[slot]);
  });
  const isSignedIn = user?.isGuest === false;
  useEffect(() => {
    if (!isSignedIn) return;
    const timer = setTimeout(() => handOver(), 500);
    return () => clearTimeout(timer);
  }, [isSignedIn]);
  useIntentReplay('isFromCommunityAction', isSignedIn, () => openOverDashboard('CommunityHome'));
  useIntentReplay('isFromClassesAction', isSignedIn, ({ sectionName }) =>
    openClass(sectionName === 'weeklyclass' ? 'weekly' : 'yoga'),
  );
}

/** The landing pages ask for no batch, and nothing plays in the app. */
export const ownClass = { askBatch: false, inApp: false };
