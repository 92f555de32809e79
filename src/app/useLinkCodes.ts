import { useEffect, useEffectEvent } from 'react';

import { userInfoAPI } from '@/api';
import { SharedKeys } from '@/domain/appKeys';
import { codeFromLink, codeTarget, type AreaCode } from '@/domain/linkCodes';
import type { UserInfo } from '@/domain/records/user';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { onLink } from '@/platform/links';
import { reportError } from '@/platform/reporting';
import { LocalStore } from '@/platform/stores';

import { setInAppAnnouncementRedirect, useGlobal } from './globalState';
import { keepCode } from './openingCode';
import { readUser } from './user';

/** Empties the stored code, unless another one has come. */
async function spend(code: string) {
  if ((await LocalStore.get(SharedKeys.ref_code)) === code) await LocalStore.set(SharedKeys.ref_code, '');
}

/** Tells the server who sent her; until it has heard so, the code stays. */
async function sendReferral(code: string) {
  const user = await readUser();
  if (!user || !isOnline(await currentConnectivity())) return;
  const answer = await userInfoAPI(user.token, code, '', 'no', '');
  if (answer.status === 200) await spend(code);
}

const isActivity = (code: string, userType?: string) => {
  const target = codeTarget(code, userType);
  return typeof target === 'object' && 'activity' in target;
};

/**
 * Acts on the codes that lead into the app, once she is known: the stored one, that of a link opened meanwhile and that
 * of a pressed announcement. Codes of activities wait where they are for the list of her day.
 */
export function useLinkCodes(
  user: { info: UserInfo; isGuest: boolean } | null,
  areas: Record<AreaCode, () => unknown>,
) {
  const userType = user?.info.user_type;
  const isKnown = user !== null;
  const announced = useGlobal('inAppAnnouncementRedirect')?.inAppAnnouncementItem.app_screen;

  const follow = async (code: string) => {
    const target = codeTarget(code, userType);
    if (target === 'referral') return user?.isGuest || sendReferral(code);
    if (isActivity(code, userType)) return;
    await spend(code);
    if (typeof target === 'object' && 'area' in target) await areas[target.area]();
  };
  const act = useEffectEvent((code: string) => void (isKnown && follow(code).catch(reportError)));

  useEffect(() => {
    if (!isKnown) return;
    const timer = setTimeout(() => {
      void LocalStore.get(SharedKeys.ref_code).then((code) => code && act(code), reportError);
    }, 500);
    return () => clearTimeout(timer);
  }, [isKnown]);

  useEffect(
    () =>
      onLink((url) => {
        const code = codeFromLink(url);
        if (code) void keepCode(code).then(() => act(code), reportError);
      }),
    [],
  );

  useEffect(() => {
    if (!isKnown || !announced || isActivity(announced, userType)) return;
    setInAppAnnouncementRedirect(null);
    act(announced);
  }, [isKnown, announced, userType]);
}
