import type { ReactNode } from 'react';

import { Unready } from '@/features/content/Unready';

import type { Booking } from './useBooking';

/** What is held in the workshop language, once that has come: she may have chosen another one since the last answer. */
export const InLanguage = ({ of: booking, children }: { of: Booking; children: ReactNode }) =>
  booking.workshops?.language === booking.language ? (
    children
  ) : (
    <Unready isSection of={{ ...booking, state: booking.failure ? 'failed' : 'loading' }} />
  );
