import { itsMessage, useAnswer } from '@/core/useAnswer';
import { filmsOf, picturesOf, useAboutMedia } from '@/features/about/useAboutMedia';

import { askBooks } from '../../shared/books';

/** Films, slides and books about the programme: for each pane its load, and its list once that has come. */
export function useMaterial() {
  const media = useAboutMedia((all) => ({ videos: filmsOf(all), slides: picturesOf(all) }));
  const shelf = useAnswer(
    (token) => askBooks(token, { memory: 'yes', endsOn: [] }),
    ({ data }) => data,
    { say: itsMessage },
  );
  return { ...media.value, ...shelf.value, loads: { video: media, ebook: shelf, slides: media } };
}
