import type { PollQuestion, WorkshopData, WorkshopExtras } from '@/domain/records/workshopStream';

import { endpoints } from './endpoints';
import { get, path } from './request';

/** Everybody may ask; the site takes no other headers. */
const headers = { Accept: 'application/json', e_platform: 'mobile' };

export const getWorkshopData = (category: string) =>
  get<WorkshopData, WorkshopExtras>(path(endpoints.get_workshops, category), headers);

export const getPollData = (category: string) =>
  get<{ questions?: PollQuestion[] }, { questions?: PollQuestion[] }>(
    path(endpoints.get_workshop_poll, category, 1),
    headers,
  );
