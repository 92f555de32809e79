/*
 * Checks that pictureToShare does its fetching first and returns a function that opens the share
 * sheet, with fetch and FileReader replaced by small fakes.
 */
import Share from 'react-native-share';

import { pictureToShare } from './sharePicture';

jest.mock('react-native-share', () => ({ open: jest.fn() }));

test('a fetched picture goes to the share sheet by the storage whose files other apps can be given', async () => {
  class Reader {
    result = '';
    onload?: () => void;
    readAsDataURL(blob: string) {
      this.result = `data:image/jpeg;base64,${blob}`;
      // Called at once, so it reaches only a handler that was set before readAsDataURL.
      this.onload?.();
    }
  }
  Object.assign(globalThis, {
    FileReader: Reader,
    fetch: async () => ({ ok: true, blob: async () => 'AAAA' }),
  });
  const about = { title: 'Book', subject: 'Book', message: 'Read this' };
  const share = await pictureToShare({ url: 'https://site.example/a.jpg', ...about });
  expect(Share.open).not.toHaveBeenCalled();
  await share();
  const picture = { url: 'data:image/png;base64,AAAA', useInternalStorage: true, failOnCancel: false };
  expect(Share.open).toHaveBeenCalledWith({ ...about, ...picture });
});
