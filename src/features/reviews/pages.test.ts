/*
 * Checks the paging arithmetic and the choice of films on hand-made reviews, with no server
 * involved. `offsets` walks through the pages by feeding each answer of `nextOffset` back in until
 * it is null.
 */
import { nextOffset, videosOf } from './pages';

/**
 * Every page is taken to hold the same number of entries, so a full page without a count would
 * loop forever; that case calls `nextOffset` directly.
 */
const offsets = (count: number | undefined, entries: number) => {
  const asked: number[] = [];
  for (let offset: number | null = 0; offset !== null; offset = nextOffset(offset, count, entries))
    asked.push(offset);
  return asked;
};

test('pages are asked for until the count is reached, without one until a page is not full', () => {
  // After offset 20 the next would be 30, which is not below 25.
  expect(offsets(25, 10)).toEqual([0, 10, 20]);
  expect(offsets(undefined, 7)).toEqual([0]);
  expect(nextOffset(0, undefined, 10)).toBe(10);
});

test('only films of the own player count, each once, with the review’s picture where they have none', () => {
  const film = (media_url_v1: string) => ({ media_url_v1 });
  const review = (type: string, ...films: string[]) => ({
    review_media_type: type,
    thumbnail_media_v2: 'face.png',
    app_user_media_url_reviews: films.map(film),
  });
  const reviews = [
    review('VIDEO', ' `https://x.org/a.MP4?c` ', 'https://x.org/b.mov', 'https://youtu.be/dQw4w9WgXcQ'),
    review('image', 'https://x.org/c.mp4'),
    review('video', 'https://x.org/a.MP4?c', 'https://x.org/d.m3u8'),
  ];
  expect(videosOf(reviews)).toEqual([
    { uri: 'https://x.org/a.MP4?c', thumbnailUri: 'face.png' },
    { uri: 'https://x.org/d.m3u8', thumbnailUri: 'face.png' },
  ]);
});
