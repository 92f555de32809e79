import { list, record, withData } from '@/domain/records/shape';
import { pollQuestion, workshopData, workshopExtras } from '@/domain/records/workshopStream';

import { endpoints } from './endpoints';
import { exchange, get, path } from './request';

/** Everybody may ask; the site takes no other headers. */
const headers = { Accept: 'application/json', e_platform: 'mobile' };

export const getWorkshopData = (category: string) =>
  get(path(endpoints.get_workshops, category), headers).then(withData(workshopData, workshopExtras.fields));

const readPoll = withData(record({ questions: list(pollQuestion) }), { questions: list(pollQuestion) });

/** Whatever comes is an answer: a workshop may have no question. */
export const getPollData = async (category: string) => {
  const { answer, success } = await exchange('GET', path(endpoints.get_workshop_poll, category, 1), headers);
  return readPoll(success ? { ...answer, status: 200 } : answer);
};
