import { water_counter_info_api } from '@/api/water';
import { useAnswer } from '@/core/useAnswer';

/** The tip and the suggestion of the day; the page does without them where they can't be had. */
export function useAdvice(token: string) {
  const { value } = useAnswer(
    () => water_counter_info_api(token),
    ({ data }) => (data?.waterCounterTips?.tips ? data.waterCounterTips : null),
  );
  return { tips: value?.tips, suggestion: value?.suggestion_text };
}
