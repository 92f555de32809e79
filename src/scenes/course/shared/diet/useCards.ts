import { useState } from 'react';

import type { ModuleLaunchParams } from '@/domain/records/activities';
import type { ResponseEnvelope } from '@/domain/records/envelope';
import { useDayContent, type AskContent } from '@/features/content/useDayContent';

import { assignGradientColors, DietCardPalette, type Coloured } from './palette';

/** A day's list as cards in their colours. A day without any is no failure. */
export function useCards<Item extends object, More = object>(
  launch: ModuleLaunchParams,
  ask: AskContent<Item, More>,
) {
  const [none, setNone] = useState<ResponseEnvelope<Coloured<Item>[], More> | null>(null);

  const content = useDayContent<Coloured<Item>, More>(launch, async (...asked) => {
    const answer = await ask(...asked);
    const data = Array.isArray(answer.data) ? assignGradientColors(answer.data, DietCardPalette) : undefined;
    const coloured = { ...answer, data } as ResponseEnvelope<Coloured<Item>[], More>;
    setNone(answer.status === 200 && data?.length === 0 ? coloured : null);
    return coloured;
  });

  return { ...content, answer: content.answer ?? none, hasFailed: content.hasFailed && !none };
}
