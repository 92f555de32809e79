import { useIsGuest } from '@/core/session/useIsGuest';
import type { Language } from '@/domain/language';
import type { WorkshopEvent } from '@/domain/records/classes';

import { useWorkshopActions, useWorkshopReplay } from './useWorkshopActions';
import type { Workshops } from './useWorkshops';

export interface WorkshopPage {
  userLang: Language;
  /** Live workshops may play in the app, and guests join them. */
  opensToAll?: boolean;
  /** For the page on which she books a time for the recorded workshop. */
  slotParams?: object;
  onBooked(event: WorkshopEvent): void;
}

/** All that a page of workshops does, and what a guest had tapped there before she signed in. */
export function useWorkshopPage(
  workshops: Workshops | null,
  { userLang, opensToAll = false, slotParams, onBooked }: WorkshopPage,
) {
  const isGuest = useIsGuest();
  const { busy, watch, openDetails, ...actions } = useWorkshopActions({
    isGuest: isGuest !== false,
    userLang,
    redirectWebinarUrl: opensToAll ? workshops?.redirectWebinarUrl : undefined,
    events: workshops?.events,
  });

  const book = async (event: WorkshopEvent) => {
    if (await actions.book(event)) onBooked(event);
  };
  const join = (event: WorkshopEvent) => void actions.join(event, { guests: opensToAll ? 'join' : 'ask' });
  const openSlots = (isFromUpdate: 'Yes' | 'No') =>
    void actions.openSlots(workshops?.recorded, isFromUpdate, slotParams);

  const isReady = workshops !== null && isGuest === false;
  useWorkshopReplay({ events: isReady ? workshops.events : null, book, join, openDetails, openSlots });

  return { busy, book, join, openSlots, watch };
}
