import type { Kind } from '@/domain/liveClasses';
import type { JoinOptions } from '@/features/classes/joinClass';
import type { RecordingOptions } from '@/features/video/RecordingList';
import { AppColors } from '@/theme';

/** How the cards of the classes differ. */
export interface CardOptions {
  /** Stands before the countdown. */
  countdownLead?: string;
  /** A planner's yoga is called so; without it the trimester alone names the class. */
  namesPlanner?: boolean;
  /** In place of the teacher's own. */
  designation?: string;
  showsMaterial?: boolean;
  /** Of "Click to Join", where it is not blue. */
  joinColor?: string;
  /** A holiday's card tells only who and when, with or without the reason. Left out, it is as full as the others. */
  holiday?: 'brief' | 'withReason';
}

export interface Header {
  title: string;
  /** The title stands in the middle, not beside the way back. */
  isCentred?: boolean;
  /** With the way to another yoga batch. */
  changesBatch?: boolean;
}

/** How the class screens differ. */
export interface ClassPage {
  kind: Kind;
  /** The screen views that it reports. */
  views: string[];
  /** Asks the server by itself; without it the screen shows what the dashboard has loaded. */
  asksServer?: boolean;
  header?: Header;
  /** The schedule's tab and the recordings beside it; without them the schedule stands alone. */
  tabs?: { schedule: string; recordings: RecordingOptions; isGrey?: boolean };
  /** What stands above the classes: how to attend, folded away or open, or the most important of it. */
  notes: 'folded' | 'open' | 'important';
  /** When the chat with the teachers and the health declaration are there; left out, never. */
  teachers?: 'withClasses' | 'always';
  /** Plays in place of any Vimeo link that the server names as the instructions. */
  demoVideo?: string;
  card: CardOptions;
  /** In place of a list without classes. */
  noClass: string;
  join: JoinOptions;
}

const join: JoinOptions = {
  askBatch: false,
  askGuest: false,
  onlineOnly: true,
  emptyLink: 'something went wrong, try again...',
};

const yogaSchedule = {
  kind: 'yoga',
  views: ['live_yoga'],
  notes: 'folded',
  teachers: 'withClasses',
  demoVideo: process.env.EXPO_PUBLIC_YOGA_DEMO_VIDEO,
  card: {
    countdownLead: 'Live in ',
    namesPlanner: true,
    holiday: 'withReason',
    joinColor: AppColors.ERROR_COLOR,
  },
  noClass: 'Data Not Available',
  join,
} satisfies ClassPage;

/** The pages that ask for themselves join by the class's link alone. */
const own = { asksServer: true, join: { ...join, inApp: false } };
const ownYoga = {
  ...own,
  kind: 'yoga' as const,
  views: ['live_yoga'],
  noClass: 'yoga schedule will apear here',
};
const weekly = {
  kind: 'weekly' as const,
  views: ['weekly_class'],
  noClass: 'weekly schedule will apear here',
};
const inStack = { tellsPause: true, marksPlaying: true };

export const classPages = {
  YogaSchedule: yogaSchedule,
  LiveDailyYoga: {
    ...yogaSchedule,
    // The frame reports under the weekly class's name, its schedule under its own.
    views: ['weekly_class', 'live_yoga'],
    header: { title: 'Daily Live Yoga Class', changesBatch: true },
    tabs: { schedule: 'Yoga Schedule', recordings: { refused: 1 } },
  },
  WeeklyExpertSession: {
    ...weekly,
    views: ['weekly_class', 'weekly_class'],
    header: { title: 'Weekly Expert Session' },
    tabs: { schedule: 'Weekly Schedule', recordings: { asksSignIn: true, tellsPause: true } },
    notes: 'folded',
    card: { countdownLead: 'Live in ', showsMaterial: true },
    join: { ...join, askGuest: true },
  },
  TabStackLiveYoga: {
    ...ownYoga,
    tabs: { schedule: 'Yoga schedule', recordings: { ...inStack, refused: 1 }, isGrey: true },
    notes: 'open',
    teachers: 'always',
    card: { holiday: 'brief' },
  },
  TabStackWeeklyClass: {
    ...own,
    ...weekly,
    tabs: { schedule: 'Weekly class schedule', recordings: inStack, isGrey: true },
    notes: 'open',
    card: { showsMaterial: true },
  },
  LiveYogaClassScreen: {
    ...ownYoga,
    header: { title: 'daily live yoga', isCentred: true, changesBatch: true },
    notes: 'important',
    card: { designation: 'Pre and Postnatal Yoga Expert' },
  },
  WeeklyLiveClassScreen: {
    ...own,
    ...weekly,
    header: { title: 'weekly live class', isCentred: true },
    notes: 'important',
    card: {},
  },
} satisfies Record<string, ClassPage>;
