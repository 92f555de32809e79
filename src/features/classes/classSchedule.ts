import { allScheduledClassesAndEvent } from '@/api';
import { getGlobal, setResponseOfScheduledAPI } from '@/core/globalState';
import { readUser } from '@/core/session/user';
import {
  findLive,
  webinarClass,
  weeklyClasses,
  weeklyGroup,
  yogaClasses,
  yogaGroups,
  type ClassItem,
  type Kind,
} from '@/domain/liveClasses';
import type { ClassSchedule, ClassWebinarVideo, WeeklyClassItem } from '@/domain/records/classes';
import type { Answer } from '@/domain/records/envelope';
import type { UserInfo } from '@/domain/records/user';
import { remindOfClasses, remindOfWorkshops } from '@/features/reminders/reminders';
import { inTurn } from '@/lib/inTurn';
import { keep } from '@/lib/kept';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { quietly } from '@/platform/quietly';
import { LocalStore } from '@/platform/stores';

const keptSchedule = () => getGlobal('responseOfSchduledAPI')?.responseOfSchduledAPI.data;

/** What an answer leaves out, and classes where it has none, stay as they were. What comes beside them is taken. */
function withLastGood(schedule: ClassSchedule): ClassSchedule {
  const last = keptSchedule();
  const { yogaClassSchedule: yoga, weeklyExpertClassSchedule: weekly } = schedule;
  const yogaSchedule = yogaGroups(yogaGroups(schedule).length > 0 ? schedule : last);
  const group = weeklyGroup(schedule) ?? weeklyGroup(last);
  return {
    ...last,
    ...schedule,
    yogaClassSchedule: yoga ? { ...yoga, yogaSchedule } : last?.yogaClassSchedule,
    weeklyExpertClassSchedule: weekly
      ? { ...weekly, weeklyExpertClass: group ? [group] : [] }
      : last?.weeklyExpertClassSchedule,
  };
}

/**
 * Asks the server for her classes and workshops, keeps them for the whole dashboard and renews their reminders. When
 * they can't be had, the last good ones stay.
 */
export const loadClassSchedule = (
  { current_trimesters }: UserInfo,
  workshopLanguage: string,
): Promise<Answer<ClassSchedule>> =>
  inTurn('class schedule', async () => {
    const user = await readUser();
    if (!user || !isOnline(await currentConnectivity())) return { message: '' };
    const answer = await allScheduledClassesAndEvent(
      {
        is_paid: 'paid',
        list_type: 'event',
        timester: current_trimesters,
        required_fetch_data: ['event', 'yoga', 'expert_class'],
      },
      user.token,
      'no',
      `?eventLang=${workshopLanguage}`,
    );
    if (answer.status !== 200 || !answer.data) return answer;
    // She may have signed out meanwhile.
    if ((await readUser())?.token !== user.token) return answer;
    setResponseOfScheduledAPI({ responseOfSchduledAPI: { ...answer, data: withLastGood(answer.data) } });
    await remindOfClasses(answer.data);
    await remindOfWorkshops(answer.data);
    return answer;
  });

/** She has declared her health: nothing asks her again before the next answer says so. */
export function keepDeclaration() {
  const kept = getGlobal('responseOfSchduledAPI')?.responseOfSchduledAPI;
  const yoga = kept?.data?.yogaClassSchedule;
  if (!kept || !yoga) return;
  const yogaClassSchedule = { ...yoga, is_declaration_accept: 1 };
  setResponseOfScheduledAPI({
    responseOfSchduledAPI: { ...kept, data: { ...kept.data, yogaClassSchedule } },
  });
}

/** The expert class that the user information announces, until it is over; then it is marked and stays out for good. */
export async function announcedClass(webinar?: ClassWebinarVideo): Promise<WeeklyClassItem | null> {
  const found = webinarClass(webinar, new Date());
  if (!found) return null;
  if (found.over) await keep(found.markKey, '1');
  const mark = await quietly(() => LocalStore.get(found.markKey));
  return found.over || mark === undefined || mark === '1' ? null : found.item;
}

/** The class of a kind that can be joined at this moment. */
export async function liveClass(kind: Kind, { classWebinarVideo }: UserInfo): Promise<ClassItem | null> {
  const schedule = keptSchedule();
  const live =
    kind === 'yoga'
      ? findLive('yoga', yogaClasses(yogaGroups(schedule)), new Date())
      : findLive(
          'weekly',
          weeklyClasses(weeklyGroup(schedule), await announcedClass(classWebinarVideo)),
          new Date(),
        );
  return live?.item ?? null;
}
