import type { Kind } from '@/domain/liveClasses';
import type { JoinOptions } from '@/features/classes/joinClass';
import type { RecordingOptions } from '@/features/video/RecordingList';

/** How the class screens differ. */
export interface ClassPage {
  kind: Kind;
  /** Asks the server by itself; without it the screen shows what the dashboard has loaded. */
  asksServer?: boolean;
  /** Of the header; without one the page stands alone. */
  title?: string;
  changesBatch?: boolean;
  /** The schedule's tab beside the recordings; without it there are none. */
  tab?: string;
  join: JoinOptions;
  recordings?: RecordingOptions;
}

const shared: JoinOptions = {
  askBatch: false,
  askGuest: false,
  onlineOnly: true,
  emptyLink: 'something went wrong, try again...',
};
/** They join by the class's link alone. */
const plain: JoinOptions = { ...shared, inApp: false };

const yoga = { kind: 'yoga', join: shared } as const;
const weekly = { kind: 'weekly', join: { ...shared, askGuest: true } } as const;
const inStack = { tellsPause: true, marksPlaying: true, placeholder: 'search' };

export const classPages = {
  LiveDailyYoga: {
    ...yoga,
    title: 'Daily Live Yoga Class',
    changesBatch: true,
    tab: 'Yoga Schedule',
    recordings: { refused: 1 },
  },
  YogaSchedule: yoga,
  WeeklyExpertSession: {
    ...weekly,
    title: 'Weekly Expert Session',
    tab: 'Weekly Schedule',
    recordings: { asksSignIn: true, tellsPause: true },
  },
  TabStackLiveYoga: {
    kind: 'yoga',
    asksServer: true,
    title: 'Daily Live Yoga Class',
    tab: 'Yoga schedule',
    join: plain,
    recordings: { ...inStack, refused: 1 },
  },
  TabStackWeeklyClass: {
    kind: 'weekly',
    asksServer: true,
    title: 'Weekly Expert Session',
    tab: 'Weekly class schedule',
    join: plain,
    recordings: inStack,
  },
  LiveYogaClassScreen: {
    kind: 'yoga',
    asksServer: true,
    title: 'daily live yoga',
    changesBatch: true,
    join: plain,
  },
  WeeklyLiveClassScreen: { kind: 'weekly', asksServer: true, title: 'weekly live class', join: plain },
} satisfies Record<string, ClassPage>;
