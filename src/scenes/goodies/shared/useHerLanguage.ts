import { useGlobal } from '@/core/globalState';
import { asLanguage } from '@/domain/language';

/** Her language, by the user information; an opener may name it itself. */
export function useHerLanguage(named?: string) {
  const known = useGlobal('userInfo')?.user_lang;
  return asLanguage(named || known);
}
