/*
 * Once `whenOnline` runs the callback, stores a record of the user and then navigates to the
 * community screen with the same values.
 */
import type { Navigation } from '@/core/navigation/routes';
import { readUser } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { noToken } from '@/domain/records/token';
import type { UserInfo } from '@/domain/records/user';
import { quietly } from '@/platform/quietly';
import { TokenStore } from '@/platform/stores';

/** Leads to the questions to the yoga teachers, and leaves them a record of who asks. */
export const openYogaCommunity = (navigation: Pick<Navigation, 'navigate'>, info?: UserInfo | null) =>
  whenOnline(async () => {
    // Covers both a missing user and a user without a token.
    const { token = noToken } = (await readUser()) ?? {};
    const record = { token, current_day: info?.current_day, user_key: info?.user_key };
    // Awaited before navigating, so the attempt to store is finished when the screen opens.
    await quietly(() => TokenStore.set(AppKeys.YOGA_COMMUNITY, JSON.stringify(record)));
    navigation.navigate('YogaCommunity', { ...record, user_type: info?.user_type });
  });
