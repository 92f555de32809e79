import type { ModuleLaunchParams } from '@/domain/records/activities';
import type { ResponseEnvelope } from '@/domain/records/envelope';
import { useDayContent, type AskContent } from '@/features/content/useDayContent';

import { assignGradientColors, DietCardPalette, type Coloured } from './palette';

/** A day's list as cards in their colours, asked for by `useTab`. A day without any is no failure. */
export function useCards<Item extends object, More = object>(
  launch: ModuleLaunchParams,
  ask: AskContent<Item, More>,
) {
  const askColoured: AskContent<Coloured<Item>, More> = async (...asked) => {
    const answer = await ask(...asked);
    const data = answer.data && assignGradientColors(answer.data, DietCardPalette);
    return { ...answer, data } as ResponseEnvelope<Coloured<Item>[], More>;
  };
  return useDayContent(launch, askColoured, { isWanted: false, mayBeEmpty: true });
}
