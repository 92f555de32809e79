import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type PropsWithChildren,
} from 'react';

import { completeActivityAPI, forgetDayContent } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { messageOf } from '@/core/session/session';
import { readUser } from '@/core/session/user';
import type { Loaded } from '@/core/useAnswer';
import { whenOnline } from '@/core/whenOnline';
import { completionBody, entryOfDone, type CompleteAction } from '@/domain/activities';
import type { CompleteBody, ContentEntry, ModuleLaunchParams } from '@/domain/records/activities';
import type { ActivityDetailItem } from '@/domain/records/content';
import type { Num, ResponseEnvelope } from '@/domain/records/envelope';
import { noToken } from '@/domain/records/token';
import { isOn } from '@/domain/records/values';
import { useDayList } from '@/features/activities/dayList';
import { inTurn } from '@/lib/inTurn';
import { getString } from '@/texts/activity';

import { entriesAfter, isDoneAfter, type Change } from './changes';

export interface Activity<Entry extends ContentEntry = ActivityDetailItem> {
  launch: ModuleLaunchParams;
  /** The day's content as it stands after her likes, opinions and "done"; empty until the answer has come. */
  entries: Entry[];
  isDone: boolean;
  /** Pressed again, it only says that the activity is done already. */
  markDone(): Promise<void>;
  /** Likes the entry, or takes the like back. */
  like(entry: ContentEntry): Promise<void>;
  /** Keeps the opinion `id` that she chose about the entry. */
  answer(entry: ContentEntry, id: Num): Promise<void>;
}

const ActivityContext = createContext<Activity<ContentEntry> | null>(null);

/** The activity that the screen shows. `useActivity<PuzzleItem>()` types its entries. */
export function useActivity<Entry extends ContentEntry = ActivityDetailItem>() {
  const activity = use(ActivityContext);
  if (!activity) throw new Error('useActivity needs an ActivityProvider above it');
  return activity as Activity<Entry>;
}

const send = async (body: CompleteBody) => completeActivityAPI(body, (await readUser())?.token ?? noToken);

/** What the activity shows on its day, as `useDayContent` gives it. */
export type DayContent = Pick<Loaded<ResponseEnvelope<ContentEntry[]>>, 'value' | 'change'>;

type Props = PropsWithChildren<{
  launch: ModuleLaunchParams;
  content: DayContent;
  /** Sent with "done" and likes where it isn't the activity's own: "recipe", "nutrition" or "". */
  type?: string;
}>;

/**
 * Holds what she does with an activity: each press shows at once, is sent with the entry's present state, and is taken
 * back if the server refuses it. Parts of a screen with entries of their own (recipes, a random video) have a provider
 * of their own with the same `launch`.
 */
export function ActivityProvider({ launch, content, type, children }: Props) {
  const answered = content.value?.data;
  const loaded = answered ?? [];
  const [changes, setChanges] = useState<Change[]>([]);
  const latest = useRef(changes);
  const latestLoaded = useRef(loaded);
  const day = useDayList(launch.current_day);

  const update = (next: Change[]) => {
    latest.current = next;
    setChanges(next);
  };

  const takeNewer = useEffectEvent(() => {
    latestLoaded.current = loaded;
    if (latest.current.some(({ isSaved }) => isSaved)) {
      update(latest.current.filter(({ isSaved }) => !isSaved));
    }
  });
  useEffect(() => takeNewer(), [answered]);

  async function change(action: CompleteAction, key?: Num) {
    const mine: Change = { action, key, isSaved: false };
    update([...latest.current, mine]);
    await inTurn(`activity ${launch.module_key}`, async () => {
      const saved = latest.current.filter(({ isSaved }) => isSaved);
      const now = entriesAfter(saved, latestLoaded.current);
      const entry = action === 'done' ? entryOfDone(now, launch) : now.find((one) => one.key === key);
      const result = await send(completionBody(action, entry, launch, type)).catch(() => null);
      if (result?.status !== 200) {
        update(latest.current.filter((one) => one !== mine));
        return fireSnackbar(messageOf(result ?? {}));
      }
      update(latest.current.map((one) => (one === mine ? { ...mine, isSaved: true } : one)));
      content.change((known) => ({ ...known, data: entriesAfter([mine], known.data ?? []) }));
      await forgetDayContent(launch.caching_key, launch.current_day, launch.user_lang ?? '');
      if (action === 'done') day.markDone(launch.module_key);
    });
  }

  const isDoneNow = () => isDoneAfter(latest.current, loaded);

  const activity: Activity<ContentEntry> = {
    launch,
    entries: entriesAfter(changes, loaded),
    isDone: isDoneAfter(changes, loaded),
    async markDone() {
      if (isDoneNow()) fireSnackbar(getString(launch.user_lang, 'done_activity'));
      else await whenOnline(() => (isDoneNow() ? undefined : change('done')));
    },
    async like({ key }) {
      const isLiked = () =>
        entriesAfter(latest.current, loaded).some((e) => e.key === key && isOn(e.is_love_it));
      await whenOnline(() => change({ like: !isLiked() }, key));
    },
    async answer({ key }, id) {
      await whenOnline(() => change({ answer: id }, key));
    },
  };

  return <ActivityContext value={activity}>{children}</ActivityContext>;
}
