import { findLive, weeklyClasses, type Kind } from '@/domain/liveClasses';
import { listOf } from '@/domain/records/listOf';
import type { UserInfo } from '@/domain/records/user';

/** The classes that the user information tells of: of the yoga only the first. */
export const classesOf = ({ liveYogaDetail, weeklyExpertDetail }: UserInfo) => ({
  yoga: listOf(liveYogaDetail).slice(0, 1),
  weekly: weeklyClasses({ scheduleList: weeklyExpertDetail }),
});

export function liveClassOf(kind: Kind, info: UserInfo, now = new Date()) {
  const { yoga, weekly } = classesOf(info);
  const live =
    kind === 'yoga' ? findLive('yoga', yoga, now, { heldOnly: true }) : findLive('weekly', weekly, now);
  return live?.item ?? null;
}
