/*
 * Fetches the media shortly after mounting, and again on `reload`, keeping only the entries whose
 * `data_types` equals `kind`. The token is read anew for each request, with '' when there is none.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { getAboutdodadorapi } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { messageOf } from '@/core/session/session';
import { readUser } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import type { AboutMediaItem } from '@/domain/records/content';
import { useLater } from '@/lib/useLater';
import { AppColors } from '@/theme';

/** The films or the pictures about the programme, as the server sends them. */
export function useAboutMedia(kind: 'video' | 'image') {
  const [media, setMedia] = useState<AboutMediaItem[]>([]);
  const [isLoading, setLoading] = useState(true);
  const later = useLater();

  const load = async () => {
    const answer = await whenOnline(async () => getAboutdodadorapi((await readUser())?.token ?? ''));
    setLoading(false);
    // Without an answer, the media stay as they were and no message is shown; any status but 200
    // keeps them too, but shows one.
    if (!answer) return;
    if (answer.status !== 200) return later(200, () => fireSnackbar(messageOf(answer), AppColors.red_color));
    if (Array.isArray(answer.data)) setMedia(answer.data.filter(({ data_types }) => data_types === kind));
  };
  const start = useEffectEvent(load);
  useEffect(() => later(300, () => start()), [later]);

  return { media, isLoading, reload: () => later(200, load) };
}
