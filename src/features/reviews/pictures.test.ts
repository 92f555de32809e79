/*
 * Checks how reviews become sets of pictures: what is grouped, what is dropped, and which label
 * stands in for an empty caption.
 */
import { pictureSetsOf } from './pictures';

test('a review’s pictures stay together, films among them are left out, and none comes twice', () => {
  const review = (review_key: number | undefined, review_caption: string, ...addresses: string[]) => ({
    review_key,
    review_caption,
    review_media_type: 'Image',
    app_user_media_url_reviews: addresses.map((media_url_v1) => ({ media_url_v1 })),
  });
  // The second review 7 is dropped by its key. Review 8 has no picture left without its film, so
  // it makes no set. The last two have no key and are told apart by their addresses.
  const sets = pictureSetsOf([
    review(7, 'Our Tara', ' `https://x.org/1.jpg` ', 'https://x.org/2.mp4', 'https://x.org/a/2024/3.jpg'),
    review(8, 'Only a film', 'https://x.org/2.mp4'),
    review(7, 'Our Tara', 'https://x.org/1.jpg'),
    review(undefined, '', 'https://x.org/4.jpg'),
    review(undefined, '', 'https://x.org/5.jpg'),
  ]);
  expect(sets.map(({ label, images }) => [label, ...images])).toEqual([
    ['Our Tara', 'https://x.org/1.jpg', 'https://x.org/a/2024/3.jpg'],
    ['Images', 'https://x.org/4.jpg'],
    ['Images', 'https://x.org/5.jpg'],
  ]);
});
