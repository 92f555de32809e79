import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import {
  goToDashboardDrawer,
  goToLMPPregnancyStatusSelectionChanged,
  goToLoginscreen,
  goToNewLanguageScreen,
} from '@/core/navigation/navHelpers';
import { navigationRef, openOverDashboard } from '@/core/navigation/navigationRef';
import { AppKeys, SharedKeys } from '@/domain/appKeys';
import type { PressedNotification } from '@/domain/notification';
import { keep, kept } from '@/lib/kept';
import { useForeground } from '@/lib/useForeground';
import { wait } from '@/lib/wait';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { osName } from '@/platform/device';
import { hasLeftZone } from '@/platform/followZone';
import { openOutside } from '@/platform/links';
import { onForegroundPress, requestPermission } from '@/platform/notifications';
import { quietly } from '@/platform/quietly';
import { NO_INTERNET } from '@/texts/messages';
import { AppColors } from '@/theme';

import { pressPlan, type PressPlan } from './pressPlan';
import { flowStands, startRoute, untilFlowStands } from './startRoute';
import { onStoredPress, pressBeforeLaunch, takeStoredPress } from './storedPress';

async function store(values: Record<string, string> = {}) {
  for (const [key, value] of Object.entries(values)) await keep(key, value);
}

const eventToOpen = (eventKey: string) => ({
  [SharedKeys.is_web_event]: 'yes',
  [SharedKeys.is_web_event_data]: eventKey,
});

/** Signed in, the event opens in the dashboard; else she first goes where her sign-in stands. */
async function openEvent(eventKey: string) {
  if ((await kept(AppKeys.ISLOG)) !== 'Yes') {
    if (!(await kept(AppKeys.SELECTED_LANGUAGE))) return goToNewLanguageScreen(navigationRef);
    if (!(await kept(AppKeys.selected_pregnancy_status)))
      return goToLMPPregnancyStatusSelectionChanged(navigationRef);
    if ((await kept(AppKeys.purpose_screen)) !== 'yes') return goToLoginscreen(navigationRef);
  }
  await store(eventToOpen(eventKey));
  goToDashboardDrawer(navigationRef);
}

/** What has to be stored before the dashboard loads. */
const handOver = (plan: PressPlan) =>
  store({
    [SharedKeys.suppress_setup_orientation_sheet]: 'yes',
    ...(plan.do === 'hand over' || plan.do === 'open' ? plan.store : {}),
  });

/** Opens what a press leads to, over the flow that stands. */
async function follow(plan: PressPlan) {
  switch (plan.do) {
    case 'home':
      await store(plan.store);
      return goToDashboardDrawer(navigationRef, plan.params);
    case 'open':
      // A screen in front would only change its parameters.
      if (plan.params && navigationRef.getCurrentRoute()?.name === plan.route)
        return navigationRef.dispatch(StackActions.push(plan.route, plan.params));
      return openOverDashboard(plan.route, plan.params);
    case 'event':
      return openEvent(plan.eventKey);
    case 'address':
      return quietly(() => openOutside(plan.address));
    case 'local':
      return isOnline(await currentConnectivity()) || fireSnackbar(NO_INTERNET, AppColors.red_color);
    case 'hand over':
    case 'start':
    case 'nothing':
  }
}

/** Opens the start route, with all that a press hands over stored before it, and then follows the press. */
export async function startWithPress(start: () => Promise<void>) {
  const notification = await quietly(pressBeforeLaunch);
  const plan = notification && pressPlan(notification, osName);
  if (plan) await handOver(plan);
  void requestPermission();
  await start();
  if (!plan) return;
  await Promise.all([untilFlowStands(), 'delay' in plan && wait(plan.delay)]);
  await follow(plan);
}

const answers: Record<string, string> = { accept: 'Accept', reject: 'Reject' };

/** A press while the app is alive opens at once, but takes nobody out of her sign-in or onboarding. */
export async function showDetails(notification: PressedNotification, action = '') {
  await untilFlowStands();
  if ((await startRoute(kept)) !== 'dashboard') return;
  const answer = answers[action];
  if (answer) await keep(SharedKeys.action, answer);
  const plan = pressPlan(notification, osName);
  await handOver(plan);
  // The home screen looks for what it is handed when it loads.
  if (plan.do === 'hand over') goToDashboardDrawer(navigationRef);
  else await follow(plan);
}

/** Before a flow stands, a stored press is the launch's, as it is when the script starts anew. */
async function showStored() {
  const notification = flowStands() && !hasLeftZone() && (await quietly(takeStoredPress));
  if (notification) await showDetails(notification);
}

/** Hears presses for as long as the app lives: those made in front of it, and those that bring it back. */
export function usePresses() {
  useEffect(() => onForegroundPress((...press) => hasLeftZone() || showDetails(...press)), []);
  useEffect(() => onStoredPress(showStored), []);
  useForeground(showStored);
}
