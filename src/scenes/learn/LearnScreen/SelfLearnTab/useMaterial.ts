import { useEffect, useEffectEvent, useState } from 'react';

import { DodadorBookAPI, getAboutdodadorapi } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { loadUserInfo, messageOf } from '@/core/session/session';
import { readUser } from '@/core/session/user';
import { asLanguage } from '@/domain/language';
import type { AboutMediaItem, BookCategoryItem } from '@/domain/records/content';
import { listOf } from '@/domain/records/listOf';
import type { UserInfo } from '@/domain/records/user';
import { useLater } from '@/lib/useLater';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { NO_INTERNET } from '@/texts/messages';

const bySlideOrder = (a: AboutMediaItem, b: AboutMediaItem) => Number(a.order ?? 0) - Number(b.order ?? 0);

/** Films, slides and books about the programme; `null` while they load. */
export function useMaterial() {
  const [media, setMedia] = useState<AboutMediaItem[] | null>(null);
  const [books, setBooks] = useState<BookCategoryItem[] | null>(null);
  const [reader, setReader] = useState<UserInfo>({});
  const later = useLater();
  const tell = (answer: { message?: string }) => later(200, () => fireSnackbar(messageOf(answer)));

  const loadMedia = async () => {
    const answer = await getAboutdodadorapi((await readUser())?.token ?? '');
    setMedia(answer.status === 200 ? listOf(answer.data) : []);
    if (answer.status !== 200) tell(answer);
  };

  const loadBooks = async () => {
    const user = await readUser();
    const answer = user && (await loadUserInfo({ memory: 'yes', endsOn: [] }));
    if (!answer || typeof answer === 'string') return setBooks([]);
    if (answer.status !== 200) {
      setBooks([]);
      return tell(answer);
    }
    const info = answer.data ?? {};
    setReader(info);
    const found = await DodadorBookAPI(user.token, asLanguage(info.user_lang), info.user_type ?? '');
    setBooks(found.status === 200 ? listOf(found.data) : []);
  };

  const load = useEffectEvent((isConnected: boolean) => {
    if (!isConnected) {
      setMedia([]);
      setBooks([]);
      return fireSnackbar(NO_INTERNET);
    }
    loadMedia().catch(() => setMedia([]));
    loadBooks().catch(() => setBooks([]));
  });
  useEffect(() => void currentConnectivity().then((state) => load(isOnline(state))), []);

  /** Asks again for books that could not be had. */
  const retryBooks = () => {
    if (books?.length !== 0) return;
    setBooks(null);
    loadBooks().catch(() => setBooks([]));
  };

  return {
    videos: media && media.filter(({ data_types }) => data_types === 'video'),
    slides: media && media.filter(({ data_types }) => data_types === 'image').sort(bySlideOrder),
    books,
    reader,
    retryBooks,
  };
}
