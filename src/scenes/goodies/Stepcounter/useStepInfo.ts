import { step_counter_info_api, step_counter_info_api_v7 } from '@/api/steps';
import { useAnswer } from '@/core/useAnswer';
import type { Token } from '@/domain/records/token';

/** What the server knows of her walks. One answer says which cards there are, the other what stands on them. */
export function useStepInfo(token: Token) {
  const wanted = { isWanted: !!token };
  const info = useAnswer(
    () => step_counter_info_api(token),
    ({ data = {} }) => data,
    wanted,
  );
  const cards = useAnswer(
    () => step_counter_info_api_v7(token),
    ({ data = {} }) => data,
    wanted,
  );
  const { recommendation, userLastStep, weekData } = info.value ?? {};
  return {
    info,
    recommendation: recommendation && (cards.value?.recommendation ?? recommendation),
    week: weekData && (cards.value?.weekData ?? weekData),
    // Her first walk brings its card at once.
    lastWalk: cards.value?.userLastStep ?? userLastStep,
    reloadWalks: cards.retry,
  };
}
