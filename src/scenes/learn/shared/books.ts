/*
 * Finds the books that suit a reader's type and language. askBooks must know the reader first, so
 * findReader asks for the user's record and, when offline, falls back on what the phone has kept.
 * A failure at either step comes back as a message in place of a shelf.
 */
import { DodadorBookAPI, type MemoFlag } from '@/api';
import { loadUserInfo, messageOf } from '@/core/session/session';
import { SharedKeys } from '@/domain/appKeys';
import { asLanguage, type Language } from '@/domain/language';
import type { BookCategoryItem } from '@/domain/records/content';
import type { Answer } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';
import type { UserInfo } from '@/domain/records/user';
import { kept } from '@/lib/kept';

export interface Shelf {
  /** Whose books these are. */
  reader: UserInfo;
  books: BookCategoryItem[];
}

interface Wanted {
  memory: MemoFlag;
  endsOn: number[];
  /** In place of her own. */
  language?: Language;
}

/** Offline, what the dashboard has left of her on the phone. */
async function findReader({ memory, endsOn }: Wanted): Promise<Answer<UserInfo>> {
  const answer = await loadUserInfo({ memory, endsOn });
  if (typeof answer !== 'string') return answer;
  // Kept as type and language with a comma between: 'planner,hindi' gives a reader of type planner
  // who reads Hindi. Without a type the offline fallback fails too.
  const [user_type, user_lang] = (await kept(SharedKeys.info_for_pnbook)).split(',');
  return answer === 'offline' && user_type
    ? { status: 200, data: { user_type, user_lang } }
    : { message: '' };
}

/** The books of her programme. */
export async function askBooks(token: Token, wanted: Wanted): Promise<Answer<Shelf>> {
  // A guest has none.
  if (!token) return { status: 200, data: { reader: {}, books: [] } };
  const found = await findReader(wanted);
  if (found.status !== 200) return { message: messageOf(found) };
  const reader = found.data;
  if (!reader) return { status: 200 };
  // A language in wanted goes before the reader's own, so a shelf can be shown in another language
  // without changing her record.
  const answer = await DodadorBookAPI(
    token,
    wanted.language ?? asLanguage(reader.user_lang),
    reader.user_type ?? '',
  );
  if (answer.status !== 200) return { message: messageOf(answer) };
  return { status: 200, data: answer.data && { reader, books: answer.data } };
}
