/*
 * Checks which links are taken for videos, and which player and id they lead to, first leniently
 * and then strictly. The last test turns ids into embed pages, where an id may carry a query of
 * its own.
 */
import { embedPage, videoLink } from './videoLink';

const I = 'dQw4w9WgXcQ';
/**
 * Joins kind and id into one text, so that a table row can state both; null stays null.
 */
const shown = (link: unknown, strict?: boolean) => {
  const video = videoLink(link, strict);
  return video && `${video.kind} ${video.id}`;
};

// Hosts must match from a dot on, so notyoutube.com is no YouTube. A private Vimeo link's second
// part becomes `h`, and the rest of its query follows with "&".
test.each([
  [`https://m.youtube.com/watch?app=x&v=${I}&rv=Z`, `youtube ${I}`],
  [`youtube.com/shorts/${I}`, `youtube ${I}`],
  [`https://YouTu.be/${I}?t=9`, `youtube ${I}`],
  [` \`https://www.youtube-nocookie.com/embed/${I}\` `, `youtube ${I}`],
  ['https://www.youtube.com/@tavomi', null],
  ['https://notyoutube.com/embed/x', null],
  ['https://play.gumlet.io/embed/6a1?loop=true', 'gumlet 6a1?loop=true'],
  ['https://play.gumlet.io/6a1', 'gumlet 6a1'],
  ['https://play.gumlet.io/embed/', null],
  ['https://vimeo.com/channels/2024/76979871', 'vimeo 76979871'],
  ['https://player.vimeo.com/video/76979871?dnt=1', 'vimeo 76979871?dnt=1'],
  ['https://vimeo.com/76979871/8272103f6e', 'vimeo 76979871?h=8272103f6e'],
  ['https://vimeo.com/76979871/8272103f6e?dnt=1', 'vimeo 76979871?h=8272103f6e&dnt=1'],
  ['https://x.org/a/b.MP4?c', 'file https://x.org/a/b.MP4?c'],
  ['x.org/live.m3u8', 'hls https://x.org/live.m3u8'],
  ['https://x.org/b.mp4.jpg', null],
  ['javascript:x/.mp4', null],
  ['file:///sdcard/a.mp4', null],
  ['', null],
  [undefined, null],
  [{ url: I }, null],
])('%p plays %s', (link, video) => {
  expect(shown(link)).toBe(video);
});

// Of several YouTube ids the last one counts. Strictly, BBB is too short, a longer id is cut to 11
// characters, and a numeric id under an unknown host is refused.
test.each([
  ['https://www.youtube.com/watch?v=AAA&v=BBB', 'youtube BBB', null],
  [`https://youtu.be/${I}xyz`, `youtube ${I}xyz`, `youtube ${I}`],
  ['https://x.org/video/123', 'vimeo 123', null],
])('%s plays %s; strictly: %s', (link, video, strict) => {
  expect([shown(link), shown(link, true)]).toEqual([video, strict]);
});

test('a video starts by itself only where that is asked for', () => {
  // This id already has a "?", so autoplay must join with "&".
  expect(embedPage({ kind: 'vimeo', id: '7?h=a' }, true)).toBe(
    'https://player.vimeo.com/video/7?h=a&autoplay=1',
  );
  expect(embedPage({ kind: 'gumlet', id: '6a1' }, true)).toBe('https://play.gumlet.io/embed/6a1?autoplay=1');
  expect(embedPage({ kind: 'youtube', id: I })).not.toContain('autoplay');
});
