import { bookCategoryItem, bookPageItem } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { list, withData } from '@/domain/records/shape';
import type { Token } from '@/domain/records/token';

import { keptOrFetched } from './dayCache';
import { endpoints } from './endpoints';
import { bearerHeaders, get, post } from './request';

/** These calls know their user only by her token. It must not be stored, so a short sum of it stands for her. */
const userOf = (token: Token) =>
  [...token].reduce((sum, letter) => (Math.imul(sum, 31) + letter.charCodeAt(0)) | 0, 0);

export const DodadorBookAPI = (token: Token, user_lang: string, user_type: string) => {
  const url = `${endpoints.dodadorbookapi}?lang=${user_lang}`;
  return keptOrFetched({
    key: `${url}_${user_type}`,
    user: userOf(token),
    ask: () => get(url, bearerHeaders(token)),
    read: withData(list(bookCategoryItem)),
  });
};

/** A page is its picture: without one there is nothing to turn to. */
const bookPage = (sent: unknown) => {
  const page = bookPageItem(sent);
  return page?.thumbnail_image ? page : null;
};

export const dodadorBookDetailsAPI = (token: Token, book_key: Num, user_lang: string, user_type: string) =>
  keptOrFetched({
    key: `${endpoints.dodadorbookinfoapi}_${book_key}_${user_lang}_${user_type}`,
    user: userOf(token),
    ask: () => post(`${endpoints.dodadorbookinfoapi}?lang=${user_lang}`, bearerHeaders(token), { book_key }),
    read: withData(list(bookPage)),
  });
