import { useEffect, useState } from 'react';

import { water_counter_info_api } from '@/api/water';

export interface Advice {
  tips: string;
  suggestion: string;
}

/** The tip and the suggestion of the day; none when they can't be had. */
export function useAdvice(token: string): Advice {
  const [advice, setAdvice] = useState<Advice>({ tips: '', suggestion: '' });
  useEffect(() => {
    let wanted = true;
    void water_counter_info_api(token).then(({ data }) => {
      const { tips, suggestion_text } = data?.waterCounterTips ?? {};
      if (wanted && tips) setAdvice({ tips, suggestion: suggestion_text ?? '' });
    });
    return () => {
      wanted = false;
    };
  }, [token]);
  return advice;
}
