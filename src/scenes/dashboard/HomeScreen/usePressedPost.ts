import { useRef } from 'react';

import type { Navigation } from '@/core/navigation/routes';
import { SharedKeys } from '@/domain/appKeys';
import { kept } from '@/lib/kept';

import type { HomeUser } from '../shared/homeUser';
import { useAfterAnswer } from '../shared/useAfterAnswer';

/** Leads to the post whose notification she pressed. The community opens its category and empties the key. */
export function usePressedPost(user: HomeUser | null, navigation: Navigation) {
  const opened = useRef('');
  useAfterAnswer(user, 2500, async () => {
    const post = await kept(SharedKeys.communityPost);
    if (post && post !== opened.current) navigation.navigate('CommunityHome');
    opened.current = post;
  });
}
