import { list, record, withData } from '@/domain/records/shape';
import { pollQuestion, workshopData, workshopExtras } from '@/domain/records/workshopStream';

import { endpoints } from './endpoints';
import { get, path } from './request';

/** Everybody may ask; the site takes no other headers. */
const headers = { Accept: 'application/json', e_platform: 'mobile' };

export const getWorkshopData = (category: string) =>
  get(path(endpoints.get_workshops, category), headers).then(withData(workshopData, workshopExtras.fields));

export const getPollData = (category: string) =>
  get(path(endpoints.get_workshop_poll, category, 1), headers).then(
    withData(record({ questions: list(pollQuestion) }), { questions: list(pollQuestion) }),
  );
