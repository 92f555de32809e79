import { fireSnackbar } from '@/components/overlays/snackbar';
import {
  goToDashboardDrawer,
  goToLMPPregnancyStatusSelectionChanged,
  goToLoginscreen,
  goToNewLanguageScreen,
} from '@/core/navigation/navHelpers';
import { navigationRef, openOverDashboard } from '@/core/navigation/navigationRef';
import { AppKeys } from '@/domain/appKeys';
import type { PressedNotification } from '@/domain/notification';
import { wait } from '@/lib/wait';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { openOutside } from '@/platform/links';
import { initialNotification, onForegroundPress, requestPermission } from '@/platform/notifications';
import { LocalStore } from '@/platform/stores';
import { NO_INTERNET } from '@/texts/messages';

import { pressPlan, type PressPlan } from './pressPlan';

interface Launch {
  /** Opens the start route; done once it stands. */
  start(): Promise<void>;
  /** The start route of this launch, under way or standing. */
  standing: Promise<void>;
}

const storedPress = 'notifee_initial_notification';
const read = (key: string) => LocalStore.get(key).catch(() => '');

async function store(values: Record<string, string> = {}) {
  for (const [key, value] of Object.entries(values)) await LocalStore.set(key, value).catch(() => undefined);
}

/** Signed in, the event opens in the dashboard; else she first goes where her sign-in stands. */
async function openEvent(eventKey: string) {
  if ((await read(AppKeys.ISLOG)) !== 'Yes') {
    if (!(await read(AppKeys.SELECTED_LANGUAGE))) return goToNewLanguageScreen(navigationRef);
    if (!(await read(AppKeys.selected_pregnancy_status)))
      return goToLMPPregnancyStatusSelectionChanged(navigationRef);
    if ((await read(AppKeys.purpose_screen)) !== 'yes') return goToLoginscreen(navigationRef);
  }
  await store({ is_web_event: 'yes', is_web_event_data: eventKey });
  goToDashboardDrawer(navigationRef);
}

/** What has to be stored before the dashboard loads. */
const handOver = (plan: PressPlan) =>
  store({
    suppress_setup_orientation_sheet: 'yes',
    ...(plan.do === 'hand over' || plan.do === 'open' ? plan.store : {}),
  });

/** Opens what a press leads to. What opens late goes through the root, whatever stands by then. */
async function follow(plan: PressPlan, { start, standing }: Launch) {
  switch (plan.do) {
    case 'home':
      await Promise.all([standing, wait(plan.delay)]);
      await store(plan.store);
      return goToDashboardDrawer(navigationRef, plan.params);
    case 'open':
      await Promise.all([standing, wait(plan.delay)]);
      return openOverDashboard(plan.route, plan.params);
    case 'event':
      await standing;
      return openEvent(plan.eventKey);
    case 'address':
      await openOutside(plan.address).catch(() => false);
      return start();
    case 'start':
      return start();
    case 'local':
      return isOnline(await currentConnectivity()) ? start() : fireSnackbar(NO_INTERNET);
    case 'hand over':
    case 'nothing':
  }
}

/** Leads a pressed notification to its screen. */
export async function showDetails(notification: PressedNotification, launch: Launch) {
  const plan = pressPlan(notification);
  await handOver(plan);
  await follow(plan, launch);
}

const answers: Record<string, string> = { accept: 'Accept', reject: 'Reject' };

/** Hears presses while the app is open, until the function that it returns is called. */
export const listenForPresses = (launch: Launch) =>
  onForegroundPress(async (notification, action) => {
    const answer = answers[action ?? ''];
    if (answer) await store({ action: answer });
    await showDetails(notification, launch);
  });

async function storedPressed(): Promise<PressedNotification | null> {
  const text = await LocalStore.get(storedPress);
  return text ? JSON.parse(text) : null;
}

/** The press that started the app, else the last one made while it was in the background. */
async function pressBefore(): Promise<PressedNotification | null> {
  const launch = await initialNotification();
  const stored = await storedPressed();
  // The phone tells the press that starts the app also to the listener in the background, which stores it.
  if (stored && (!launch || launch.id === stored.id)) await LocalStore.remove(storedPress);
  return launch ?? stored;
}

/** Opens the start route, with all that a press hands over stored before it, and then follows the press. */
export async function startWithPress(start: Launch['start']) {
  const notification = await pressBefore().catch(() => null);
  const plan: PressPlan = notification ? pressPlan(notification) : { do: 'nothing' };
  if (notification) await handOver(plan);
  const standing = start();
  void follow(plan, { start: () => standing, standing });
  void requestPermission();
  await standing;
}
