import { water_counter_info_api } from '@/api/water';
import { useAnswer } from '@/core/useAnswer';
import type { Token } from '@/domain/records/token';

/** The tip and the suggestion of the day; the page does without them where they can't be had. */
export function useAdvice(token: Token) {
  const { value } = useAnswer(
    () => water_counter_info_api(token),
    ({ data }) => (data?.waterCounterTips?.tips ? data.waterCounterTips : null),
  );
  return { tips: value?.tips, suggestion: value?.suggestion_text };
}
