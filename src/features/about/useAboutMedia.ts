import { getAboutdodadorapi } from '@/api';
import { itsMessage, useAnswer } from '@/core/useAnswer';
import type { AboutMediaItem } from '@/domain/records/content';

export const filmsOf = (media: AboutMediaItem[]) => media.filter(({ data_types }) => data_types === 'video');

const placeOf = ({ order }: AboutMediaItem) => Number(order) || 0;

/** In the order in which they tell the story. */
export const picturesOf = (media: AboutMediaItem[]) =>
  media.filter(({ data_types }) => data_types === 'image').sort((a, b) => placeOf(a) - placeOf(b));

/** What a screen `picks` of the films and pictures about the programme. */
export const useAboutMedia = <Value>(pick: (media: AboutMediaItem[]) => Value, opening = 0) =>
  useAnswer(getAboutdodadorapi, ({ data }) => data && pick(data), { opening, say: itsMessage });
