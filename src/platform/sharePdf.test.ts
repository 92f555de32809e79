/*
 * Checks where sharePdf sends a file and when mayDownload asks for leave, with the file system and
 * the share library mocked. Phones differ here only by Platform.OS, Platform.Version and the
 * mocked answer about installed apps, which the tests change between calls.
 */
import { Alert, PermissionsAndroid, Platform } from 'react-native';
import Share from 'react-native-share';

import { mayDownload, sharePdf } from './sharePdf';

const mockWrite = jest.fn();

jest.mock('./ongoing', () => ({}));
jest.mock('react-native-share', () => ({
  __esModule: true,
  default: { open: jest.fn(), shareSingle: jest.fn(), isPackageInstalled: jest.fn() },
  Social: { Whatsapp: 'whatsapp', Email: 'email' },
}));
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: function (this: object, ...parts: string[]) {
    Object.assign(this, { uri: parts.join('/'), create: jest.fn(), write: mockWrite });
  },
}));

// Puts Platform.OS back after the first test; left at ios, version 28 would be let through without
// a question.
afterEach(() => jest.restoreAllMocks());

test('a PDF goes from the cache to its app, and to the share sheet on a phone without that app or on an iPhone', async () => {
  const pdf = {
    name: 'a.pdf',
    bytes: new Uint8Array([1]),
    target: 'whatsapp',
    title: 'T',
    message: 'M',
  } as const;
  const shared = { url: 'file:///cache/a.pdf', type: 'application/pdf', title: 'T', message: 'M' };
  for (const isInstalled of [true, false]) {
    jest.mocked(Share.isPackageInstalled).mockResolvedValue({ isInstalled, message: '' });
    await sharePdf(pdf);
  }
  jest.replaceProperty(Platform, 'OS', 'ios');
  // On an iPhone the lookup must not run at all: this rejection would make sharePdf fail.
  jest.mocked(Share.isPackageInstalled).mockRejectedValue(new Error('Not implemented'));
  await sharePdf(pdf);
  expect(mockWrite).toHaveBeenCalledWith(pdf.bytes);
  expect(jest.mocked(Share.shareSingle).mock.calls).toEqual([[{ ...shared, social: 'whatsapp' }]]);
  expect(jest.mocked(Share.open).mock.calls).toEqual([
    [{ ...shared, failOnCancel: false }],
    [{ ...shared, failOnCancel: false }],
  ]);
});

test('only phones before Android 10 are asked, and a refusal is explained', async () => {
  const version = jest.spyOn(Platform, 'Version', 'get');
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('denied');
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  version.mockReturnValue(29);
  expect(await mayDownload()).toBe(true);
  version.mockReturnValue(28);
  expect(await mayDownload()).toBe(false);
  // The version still reads 28, so the true comes from the system check alone, and the alert count
  // stays at one.
  jest.replaceProperty(Platform, 'OS', 'ios');
  expect(await mayDownload()).toBe(true);
  expect(alert).toHaveBeenCalledTimes(1);
});
