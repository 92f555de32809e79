import { useSyncExternalStore } from 'react';

import type { DayModuleItem, ModuleLaunchParams } from '@/domain/records/activities';
import type { ClassScheduleResponse, LiveSessionItem, WorkshopEvent } from '@/domain/records/classes';
import type { BabyInfoScreen } from '@/domain/records/content';
import type { ResponseEnvelope } from '@/domain/records/envelope';
import type { Problem, UserInfo } from '@/domain/records/user';
import { LiveValue } from '@/lib/liveValue';

/** The screen named in `parentScreen` does it after the sign-in. */
type Tap<About = object> = { parentScreen?: string } & About;

/** What a guest tapped before she was asked to sign in: one slot for each kind, and only the newest tap waits. */
export interface GuestIntents {
  isFromClassesAction: Tap<{ sectionName: 'yogaclass' | 'weeklyclass' }>;
  isFromToolsAction: Tap<{ itemId: number }>;
  /** `dailyProblem`: the name of the group around it. */
  isFromProblemAction: Tap<{ item: Problem; dailyProblem?: string }>;
  isFromShareBottomAction: Tap<{ type: 'whatsapp' | 'email' | 'call' }>;
  /** `code`: the link code of the activity. It is her own that opens. */
  isFromActivityModuleAction: Tap<{ code?: string }>;
  isFromBookEventAction: Tap<{
    sectionName: 'live' | 'booknow' | 'viewdetail';
    /** On the page of a workshop she wanted to book a seat. */
    sectionNameSub?: 'viewdetailbook';
    event_key?: string;
    item?: WorkshopEvent | LiveSessionItem;
  }>;
  isFromRecordedEventAction: Tap<{ isFromUpdate: 'Yes' | 'No' }>;
  isFromCommunityAction: Tap;
}

/** What a planner has to do before her habit's course opens; `HabitFlow` asks her. */
export interface HabitRequest {
  step: 'choose' | 'feedback';
  item: DayModuleItem;
  launch: ModuleLaunchParams;
  replace: boolean;
  /** The key of the route on which she has asked for her habit. */
  from: string | undefined;
}

export const noIntents: { [Slot in keyof GuestIntents]: GuestIntents[Slot] | null } = {
  isFromClassesAction: null,
  isFromToolsAction: null,
  isFromProblemAction: null,
  isFromShareBottomAction: null,
  isFromActivityModuleAction: null,
  isFromBookEventAction: null,
  isFromRecordedEventAction: null,
  isFromCommunityAction: null,
};

/** What one screen has left for another, about her. */
const noHandOffs = {
  isFromAction: null as string | null,
  /** The launch record of the tab-stack activity being opened, as JSON text. */
  isFromDietTabsAction: null as string | null,
  isCoursePdf: null as { coursePdfUrl: string } | null,
};

/** The activities of a day, and the story of the baby's growth beside them. */
export type DayModules = ResponseEnvelope<DayModuleItem[], { babyInfoScreen?: BabyInfoScreen[] }>;

const noAnswers = {
  /** What the server last said about her, whoever asked. */
  userInfo: null as UserInfo | null,
  /** Counts the answers that a home screen has applied; what follows from each of them starts anew with it. */
  homeAnswers: 0,
  responseOfSchduledAPI: null as { responseOfSchduledAPI: ClassScheduleResponse } | null,
  /** The day that she has picked; a new record with each pick. */
  loadActivityModuleDay: null as { day: number } | null,
  /** The activities of every day that has been loaded: `useDayList` reads them. */
  dayLists: {} as Partial<Record<string, DayModules>>,
  habitRequest: null as HabitRequest | null,
  /** She has been home with an answer that wants the app replaced. */
  isUpdateForced: false,
};

/** A stream that plays on in a small window after she has left its screen. */
export interface HandedStream {
  videoUrl: string;
  /** Where it stood, in seconds, and when that was read. */
  positionSec: number;
  capturedAtMs: number;
  starttime: string;
  externalRecordedWorkshopCategory: string;
  /** The connection to the chat: the window ends it. */
  socket: { removeAllListeners(): unknown; disconnect(): unknown } | null;
  videoTitle: string;
  redirectionType: string;
}

const defaults = {
  ...noIntents,
  ...noHandOffs,
  ...noAnswers,
  loadActivityModuleFromDetail: null as { loadActivityModuleFromDetail: true } | null,
  inAppAnnouncementRedirect: null as { inAppAnnouncementItem: { app_screen?: string } } | null,
  isExpireEvent: 0 as 0 | { isExpireEvent: 0 | 1 },
  /** The invitation to sign in, once a guest has needed an account. */
  guestDialog: null as { open: boolean; about: 'account' | 'choice' | 'report' } | null,
  miniPlayer: null as HandedStream | null,
};

export type GlobalState = typeof defaults;
export type GlobalField = keyof GlobalState;

const shared = new LiveValue(defaults);

export const setGlobal = shared.set;

export const getGlobal = <Field extends GlobalField>(field: Field): GlobalState[Field] => shared.get()[field];

/** What the dashboard screens share while the app runs; a screen draws again only when the field that it reads changes. */
export const useGlobal = <Field extends GlobalField>(field: Field): GlobalState[Field] =>
  useSyncExternalStore(shared.subscribe, () => getGlobal(field));

const setter =
  <Field extends GlobalField>(field: Field) =>
  (value: GlobalState[Field]) =>
    setGlobal({ [field]: value });

export const setIsFromAction = setter('isFromAction');
/** With a new answer the dashboard shows her own day again. */
export const setAllRequiredResponseMain = (userInfo: UserInfo) =>
  setGlobal({ userInfo, homeAnswers: getGlobal('homeAnswers') + 1, loadActivityModuleDay: null });
export const setResponseOfScheduledAPI = setter('responseOfSchduledAPI');
export const setLoadActivityModuleFromDetail = setter('loadActivityModuleFromDetail');
export const setInAppAnnouncementRedirect = setter('inAppAnnouncementRedirect');
export const setIsExpireEvent = setter('isExpireEvent');
export const setIsFromDietTabsAction = setter('isFromDietTabsAction');
export const setIsCoursePdfAction = setter('isCoursePdf');
export const setLoadActivityModule = (day: number) => setGlobal({ loadActivityModuleDay: { day } });

/** At the end of a session the next user must find nothing of the last one. */
export const forgetAnswers = () => setGlobal(noAnswers);
export const forgetIntents = () => setGlobal({ ...noIntents, ...noHandOffs });
