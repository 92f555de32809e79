/*
 * Declares the side menu as data: an entry says for whom it is shown, what stands beneath its
 * label and what a press does. The conditions are built from a few predicates on the user record,
 * so related entries keep the same limits. A press is handed its means, open for screens and show
 * for dialogs, while others emit an event or open a web page. Where a row has two states, two
 * entries with opposite conditions stand for them.
 */
import { fireSnackbar } from '@/components/overlays/snackbar';
import { EventBus } from '@/core/events';
import { AppKeys } from '@/domain/appKeys';
import { showDay } from '@/domain/day';
import type { UserInfo } from '@/domain/records/user';
import { wholeNumber } from '@/domain/records/values';
import { ownsCourse, partnerEntry } from '@/domain/userInfo';
import { webPages } from '@/features/support/webPages';
import { osName } from '@/platform/device';
import { openOutside } from '@/platform/links';
import { AppColors } from '@/theme';

import { entries, webPage, type MenuEntry } from '../shared/entries';

const isPregnant = (info: UserInfo) => info.user_type === 'pregnant';
/**
 * The record may hold the day as a number or as text; the tests use both 201 and '200'.
 */
const dayOf = (info: UserInfo) => wholeNumber(info.current_day);

/** Until this day of a pregnancy its main user may move her course. */
const mayMoveCourse = (info: UserInfo) => ownsCourse(info) && isPregnant(info) && dayOf(info) <= 200;

/**
 * An empty result makes the LMP mark disappear from the 'Change Day' row.
 */
const lmpOf = (info: UserInfo) => showDay(info.lmp_date ?? null, 'DD-MM-YYYY');

/**
 * Without a name the text is empty and the row shows no detail. A missing number still leaves the
 * name, followed by the bar.
 */
const sentTo = (info: UserInfo) => {
  const own = info.myRequest;
  return own?.full_name ? `(Sent to ${own.full_name} | ${own.mobile_number ?? ''})` : '';
};

/** The side menu from top to bottom. */
export const sideMenu: MenuEntry[] = [
  entries.account,
  {
    label: 'Book appoinment',
    icon: 'appointment',
    // Strictly the number 1: the string '1' keeps the entry hidden, and the tests hold this fast.
    isFor: (info) => ownsCourse(info) && info.agent_info?.is_enable_appointment === 1,
    press: ({ show }) => show('booking'),
  },
  {
    label: 'Add partner',
    icon: 'addPartner',
    // One result of partnerEntry chooses between inviting and cancelling, so the two entries
    // exclude each other. Both open the same 'partner' dialog.
    isFor: (info) => partnerEntry(info, false) === 'invite',
    press: ({ show }) => show('partner'),
  },
  {
    label: 'Cancel partner request',
    icon: 'withdraw',
    isFor: (info) => partnerEntry(info, false) === 'cancel',
    detail: sentTo,
    press: ({ show }) => show('partner'),
  },
  {
    label: 'Change batch schedule',
    icon: 'clock',
    isFor: ownsCourse,
    press: ({ open }) => open('ChnageBatch', { from_screen: 'menu', isShow: 'all' }),
  },
  {
    label: 'Change baby quality',
    icon: 'star',
    // Does not ask for ownsCourse, so a user who is not the main one sees this entry as well.
    isFor: (info, { update_quality }) => isPregnant(info) && update_quality !== 'Yes',
    press: ({ open }) => open('BabyQualitySelectionNew', { isFromScreen: 'menu' }),
  },
  {
    label: 'Upgrade to pregnant',
    icon: 'heart',
    isFor: (info) => ownsCourse(info) && info.user_type === 'planner',
    forGuests: true,
    // Opens nothing itself; the work is left to whoever listens for the event.
    press: () => EventBus.emit(AppKeys.change_status, { status_name_event: 'upgrade_pregnant' }),
  },
  {
    label: 'Change Day',
    icon: 'calendar',
    // Forms a pair with the next entry. On day 90, 'No' gives this row, which can be pressed, and
    // 'Yes' gives the other, which cannot; a different value gives neither.
    isFor: (info) => mayMoveCourse(info) && info.change_lmp_date === 'No',
    marks: () => ['1 attempt left...'],
    press: ({ info, open }) =>
      open('ChangeDayScreen', {
        user_key: info.user_key,
        current_day: info.current_day,
        user_lang: info.user_lang,
        lmp_label: lmpOf(info),
        user_type: info.user_type,
        isOnboarding: false,
      }),
  },
  {
    label: 'Change Day',
    icon: 'calendar',
    isFor: (info) => mayMoveCourse(info) && info.change_lmp_date === 'Yes',
    // The date is added as a second mark when there is one to show.
    marks: (info) => ['0 attempt left...', ...(lmpOf(info) ? [`LMP : ${lmpOf(info)}`] : [])],
  },
  {
    label: 'pause app',
    icon: 'pause',
    isFor: (info) => mayMoveCourse(info) && info.is_app_stop === 'No',
    marks: () => ['1 Attempt Left'],
    staysOpen: true,
    press: ({ show }) => show('pause'),
  },
  {
    label: 'resume app',
    icon: 'resume',
    // The limit of day 200 holds for resuming too: a paused record has this entry on day 90 and no
    // longer on day 260.
    isFor: (info) => mayMoveCourse(info) && info.is_app_stop === 'Pause',
    marks: () => ['1 Attempt Left'],
    staysOpen: true,
    // The same dialog name as for pausing, so the dialog has to tell the two cases apart by
    // itself.
    press: ({ show }) => show('pause'),
  },
  {
    label: 'Change language',
    icon: 'language',
    forGuests: true,
    press: () => EventBus.emit(AppKeys.change_language, { event: 'called' }),
  },
  {
    label: 'Stop app',
    icon: 'finish',
    // From day 201 to 249 neither pausing nor stopping is offered. From 250 on, a paused record
    // still lacks this entry, while a completed one keeps it.
    isFor: (info) =>
      ownsCourse(info) &&
      isPregnant(info) &&
      dayOf(info) >= 250 &&
      (info.is_app_stop === 'No' || info.is_app_stop === 'Completed'),
    forGuests: true,
    staysOpen: true,
    alsoOffline: true,
    press: ({ show }) => show('completion'),
  },
  {
    label: 'Report',
    icon: 'report',
    press: ({ info, open }) =>
      open('ReportScreen', {
        user_key: info.user_key,
        user_type: info.user_type,
        current_day: info.current_day,
        user_enetr_pregnancy_day: info.user_enetr_pregnancy_day,
        user_enter_day: info.user_enter_day,
      }),
  },
  {
    label: 'Notification Settings',
    icon: 'bell',
    // Reads osName at each call and not once at loading, which lets the test swap the platform.
    isFor: () => osName === 'android',
    forGuests: true,
    staysOpen: true,
    press: ({ open }) => open('TestNotificationScreen'),
  },
  entries.blessings,
  entries.rating,
  entries.suggest,
  {
    label: 'Youtube',
    icon: 'videos',
    forGuests: true,
    staysOpen: true,
    press: async () => {
      // A falsy answer means the page did not open, and she is told so in a snackbar.
      if (!(await openOutside(webPages.youtube)))
        fireSnackbar('Ooops! something went wrong', AppColors.red_color);
    },
  },
  entries.community,
  { ...entries.about, press: webPage('about us', webPages.home) },
  { ...entries.contact, press: webPage('contact us', webPages.contact) },
];
