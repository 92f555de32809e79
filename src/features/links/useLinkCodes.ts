import { useEffect, useEffectEvent } from 'react';

import { userInfoAPI } from '@/api';
import { getGlobal, setGlobal, setInAppAnnouncementRedirect, useGlobal } from '@/core/globalState';
import { readUser } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import type { Activity } from '@/domain/activities';
import { SharedKeys } from '@/domain/appKeys';
import { codeFromLink, codeTarget, type AreaCode } from '@/domain/linkCodes';
import type { UserInfo } from '@/domain/records/user';
import { isCourseOver } from '@/domain/userInfo';
import { openFromDay, type OpenOptions } from '@/features/activities/openActivity';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { onLink } from '@/platform/links';
import { reportError } from '@/platform/reporting';
import { LocalStore } from '@/platform/stores';

import { keepCode } from './openingCode';

/** Empties the stored code, unless another one has come. */
async function spend(code: string) {
  if ((await LocalStore.get(SharedKeys.ref_code)) === code) await LocalStore.set(SharedKeys.ref_code, '');
}

/** Tells the server who sent her; until it has heard so, the code stays. */
async function sendReferral(code: string) {
  const user = await readUser();
  if (!user || !isOnline(await currentConnectivity())) return;
  const answer = await userInfoAPI(user.token, code, '', 'no', '');
  if (answer.status !== 200) return;
  await spend(code);
  const info = getGlobal('userInfo');
  const unread_notification_count = answer.data?.unread_notification_count;
  if (info && unread_notification_count !== undefined)
    setGlobal({ userInfo: { ...info, unread_notification_count } });
}

/** Offline the code stays where it is; only who has just pressed it is told. */
async function openByCode(code: string, activity: Activity, isPressed: boolean, opening?: OpenOptions) {
  if (!isPressed && !isOnline(await currentConnectivity())) return;
  await whenOnline(async () => {
    await spend(code);
    await openFromDay(activity, opening);
  });
}

/**
 * Acts on the codes that lead into the app, once she is known: the stored one, that of a link opened meanwhile and that
 * of a pressed announcement. With `leaveActivities` the codes of activities stay stored, and it leads where they open.
 */
export function useLinkCodes(
  user: { info: UserInfo; isGuest: boolean } | null,
  areas: Record<AreaCode, () => unknown>,
  leaveActivities?: (code: string) => unknown,
  opening?: OpenOptions,
) {
  const info = user?.info;
  const announced = useGlobal('inAppAnnouncementRedirect')?.inAppAnnouncementItem.app_screen;

  const follow = async ({ info, isGuest }: NonNullable<typeof user>, code: string, isPressed: boolean) => {
    const target = codeTarget(code, info.user_type);
    if (target === 'referral') return isGuest || sendReferral(code);
    if (target !== 'other' && 'activity' in target) {
      if (leaveActivities) {
        // That of an announcement is not stored yet.
        await keepCode(code);
        return leaveActivities(code);
      }
      return isCourseOver(info) || openByCode(code, target.activity, isPressed, opening);
    }
    await spend(code);
    if (target !== 'other') await areas[target.area]();
  };
  const act = useEffectEvent((code: string, isPressed = true) => {
    if (user) void follow(user, code, isPressed).catch(reportError);
  });

  useEffect(() => {
    if (!info) return;
    const timer = setTimeout(() => {
      void LocalStore.get(SharedKeys.ref_code).then((code) => code && act(code, false), reportError);
    }, 500);
    return () => clearTimeout(timer);
  }, [info]);

  useEffect(
    () =>
      onLink((url) => {
        const code = codeFromLink(url);
        if (code) void keepCode(code).then(() => act(code), reportError);
      }),
    [],
  );

  useEffect(() => {
    if (!info || !announced) return;
    setInAppAnnouncementRedirect(null);
    act(announced);
  }, [info, announced]);
}
