import type { BookCategoryItem, BookPageItem } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';

import { keptOrFetched } from './dayCache';
import { endpoints } from './endpoints';
import { bearerHeaders, get, post } from './request';

/** These calls know their user only by her token. It must not be stored, so a short sum of it stands for her. */
const userOf = (token: string) =>
  [...token].reduce((sum, letter) => (Math.imul(sum, 31) + letter.charCodeAt(0)) | 0, 0);

export const DodadorBookAPI = (token: string, user_lang: string, user_type: string) => {
  const url = `${endpoints.dodadorbookapi}?lang=${user_lang}`;
  return keptOrFetched(`${url}_${user_type}`, userOf(token), () =>
    get<BookCategoryItem[]>(url, bearerHeaders(token)),
  );
};

export const dodadorBookDetailsAPI = (token: string, book_key: Num, user_lang: string, user_type: string) =>
  keptOrFetched(`${endpoints.dodadorbookinfoapi}_${book_key}_${user_lang}_${user_type}`, userOf(token), () =>
    post<BookPageItem[]>(`${endpoints.dodadorbookinfoapi}?lang=${user_lang}`, bearerHeaders(token), {
      book_key,
    }),
  );
