import { useState } from 'react';

import { eventBannerAPI } from '@/api';
import { useAnswer } from '@/core/useAnswer';
import { livePhase, parseStart } from '@/domain/live';
import type { RecordedEvent, WorkshopEvent } from '@/domain/records/classes';
import { bookedSlot } from '@/domain/workshops';
import { remindOfWorkshops } from '@/features/reminders/reminders';
import { quietly } from '@/platform/quietly';

import type { HomeUser } from '../../shared/homeUser';
import { useRenewed } from '../useRenewed';

/** The banners of workshops and promotions, and the recorded workshop beside them. */
export function useBanners(answered: HomeUser) {
  const [recorded, setRecorded] = useState<RecordedEvent | null>(null);
  const of = useAnswer(
    (token) => eventBannerAPI(token, 'paid'),
    (answer) => answer.data && answer,
    {
      isWanted: false,
      say: ({ why, message }) => why === 'unanswered' && message,
      onValue: ({ data, recordedEvent }) => {
        // An answer that is silent about it leaves the one that we have.
        if (recordedEvent !== undefined) setRecorded(recordedEvent);
        void quietly(() => remindOfWorkshops({ liveEvent: data, recodedEvent: recordedEvent }));
      },
    },
  );
  useRenewed(answered, 600, of.retry);
  return { of, list: of.value?.data ?? [], recorded };
}

export type Banners = ReturnType<typeof useBanners>;

export const isLiveEvent = ({ main_type, start_date }: WorkshopEvent, now: Date) =>
  main_type === 'event' && livePhase(parseStart(start_date), now).phase === 'live';

/** Beside the live workshops she may still book a time for the recorded one. */
export const offersRecording = ({ list, recorded }: Banners) =>
  list.length > 0 && recorded !== null && !bookedSlot(recorded);
