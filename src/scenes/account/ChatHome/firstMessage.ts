import { asLanguage } from '@/domain/language';
import type { UserInfo } from '@/domain/records/user';
import { getLangString } from '@/texts/supportPage';

/** What she would tell support first, in her language: it stands in the chat and in the mail before she writes. */
export function firstMessage(info: UserInfo, way: 'chat' | 'mail'): string {
  const language = asLanguage(info.user_lang);
  const greeting = getLangString(language, 'greeting');
  // A guest speaks for herself.
  if (!info.full_name) return way === 'chat' ? greeting : '';
  const name = getLangString(language, 'name', { value: info.full_name });
  const type = getLangString(language, 'type', { value: info.user_type ?? '' });
  const mobile = getLangString(language, 'mobile', { value: info.mobile_number ?? '' });
  const facts = way === 'chat' ? [type] : language === 'english' ? [mobile, type] : [type, mobile];
  return [greeting, name, ...facts, getLangString(language, 'closing'), ''].join('\n');
}
