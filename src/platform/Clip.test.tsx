/*
 * Renders the iOS `Clip` with a stub for the web view that keeps its props, so that the test can
 * read the page and speak in its place.
 */
import { act, create } from 'react-test-renderer';

import { Clip } from './Clip.ios';

interface Page {
  source: { html: string };
  onMessage(event: { nativeEvent: { data: string } }): void;
}

/**
 * Jest lifts the mocks above the imports and lets their factories use only outer variables whose
 * names begin with `mock`.
 */
let mockPage: Page | undefined;
jest.mock('react-native-webview', () => ({ WebView: (page: Page) => ((mockPage = page), null) }));
jest.mock('./VideoView', () => ({ VideoView: () => null }));
jest.mock('./links', () => ({}));

test('iOS plays a WebM film in a page, and hears how it ends', async () => {
  const heard: string[] = [];
  const play = (uri: string) =>
    act(async () => {
      const on = (what: string) => () => heard.push(what);
      create(<Clip uri={uri} onFirstFrame={on('frame')} onEnd={on('end')} onError={on('error')} />);
    });
  // Here `.webm` is followed by `.html`, not by `?` or the end, so `VideoView` takes it.
  await play('https://s/a.mp4?from=.webm.html');
  expect(mockPage).toBeUndefined();

  await play('https://s/a.WEBM?v=1');
  expect(mockPage?.source.html).toContain('"https://s/a.WEBM?v=1"');
  for (const data of ['{"type":"loaded"}', 'no JSON', 'null', '{"type":"ended"}', '{"type":"error"}'])
    await act(async () => mockPage?.onMessage({ nativeEvent: { data } }));
  expect(heard).toEqual(['frame', 'end', 'error']);
});
