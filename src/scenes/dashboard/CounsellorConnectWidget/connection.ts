import type { CounsellorAnswer } from '@/api';
import type { Language } from '@/domain/language';
import type { Counsellor } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { getLangString, getString } from '@/texts/counsellor';

export const isReachable = (counsellor?: Counsellor | null) =>
  Number(counsellor?.is_whatsapp_counselor) === 1 && Number(counsellor?.is_counselor_online) === 1;

/** What she is told while she is connected, and with whom; without a number it is our support. */
export type Connection = { lines: string[]; number?: Num } | { error: string };

/** What follows from the server's answer to her wish for a counsellor. */
export function connectionOf(answer: CounsellorAnswer, language: Language, usualName: string): Connection {
  const connecting = getString(language, 'support_text_anim_1');
  const withSupport = getString(language, 'with_support');
  const { statusCode, data: envelope, error } = answer;
  if (statusCode === 401 || statusCode === 404) return { lines: [connecting, withSupport] };
  if (envelope?.status !== 200) {
    return { error: envelope?.message || error?.message || 'Something went wrong. Please try again.' };
  }

  const counsellor = envelope.data;
  const about = (key: 'is_offline' | 'is_online' | 'with_counsellor') =>
    getLangString(language, key, { name: counsellor?.full_name || usualName });
  if (!isReachable(counsellor)) return { lines: [connecting, about('is_offline'), withSupport] };
  return {
    lines: [connecting, about('is_online'), about('with_counsellor')],
    number: counsellor?.mobile_number || undefined,
  };
}
