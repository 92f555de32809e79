/*
 * Runs the gallery functions against a mocked media library, share sheet and file system. The
 * mocked files are no more than addresses in one set, shared by all tests: a copy adds its target
 * and a deletion takes it out, so the set shows which files a call leaves behind.
 */
import { Album, Asset, requestPermissionsAsync, type PermissionResponse } from 'expo-media-library';
import { Platform } from 'react-native';
import Share from 'react-native-share';

import { keepPicture, keptPictureUri, mayKeepPictures, shareKeptPicture } from './gallery';

/**
 * Jest lifts the mocks above this line and lets their factories use outer variables only where the
 * name starts with "mock".
 */
const mockFiles = new Set<string>();

jest.mock('react-native-share', () => ({ open: jest.fn() }));
jest.mock('expo-media-library', () => ({
  Album: { get: jest.fn(), create: jest.fn() },
  Asset: { create: jest.fn() },
  requestPermissionsAsync: jest.fn(),
}));
jest.mock('expo-file-system', () => ({
  Paths: {
    document: 'file:///own',
    cache: 'file:///cache',
    basename: (uri: string) => uri.split('/').at(-1),
  },
  Directory: function (this: { uri: string; create(): void }, ...parts: string[]) {
    this.uri = parts.join('/');
    this.create = () => undefined;
  },
  File: function (this: object, ...parts: (string | { uri: string })[]) {
    const uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    const copy = async (to: { uri: string }) => void mockFiles.add(to.uri);
    Object.assign(this, { uri, copy, delete: () => mockFiles.delete(uri) });
  },
}));

const inGallery = { getUri: async () => 'file:///gallery/1.png' };

test('a picture goes into the album, which the first one makes; one that the gallery refuses leaves no file', async () => {
  jest.mocked(Album.get).mockResolvedValue(null);
  jest.mocked(Album.create).mockResolvedValue({ getAssets: async () => [inGallery] } as unknown as Album);
  const first = await keepPicture('file:///cache/shot.png', 'Photos');
  expect(first).toEqual({
    image: 'file:///gallery/1.png',
    shareImageUri: expect.stringMatching(/^file:\/\/\/own\/photos\/.+\.png$/),
  });
  expect(Album.create).toHaveBeenCalledWith('Photos', [first.shareImageUri]);
  expect([...mockFiles]).toEqual([first.shareImageUri]);

  // Without this the first picture's file would still be counted below.
  mockFiles.clear();
  jest.mocked(Album.get).mockResolvedValue({ id: 'Photos' } as Album);
  // The copy is made before the gallery is asked, so a refusal has a file to clean up.
  jest.mocked(Asset.create).mockRejectedValue(new Error('Full'));
  await expect(keepPicture('file:///cache/shot.png', 'Photos')).rejects.toThrow('Full');
  expect(mockFiles.size).toBe(0);
});

test('a kept picture is shared as a copy in the cache, the only place that other apps can be given', async () => {
  await shareKeptPicture({ uri: 'file:///own/photos/1.png', title: 'Share', message: 'Look' });
  const { url } = jest.mocked(Share.open).mock.calls[0]![0];
  expect(url).toMatch(/^file:\/\/\/cache\//);
  expect(mockFiles).toContain(url);
});

test('an iPhone is asked for its albums, and still shows a picture when an update has moved the app', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  for (const accessPrivileges of ['all', 'limited'] as const) {
    jest.mocked(requestPermissionsAsync).mockResolvedValue({ accessPrivileges } as PermissionResponse);
    expect(await mayKeepPictures()).toBe(accessPrivileges === 'all');
  }
  // The album that the first test lets `Album.get` find is still there, so the picture goes
  // through `Asset.create`.
  jest.mocked(Asset.create).mockResolvedValue(inGallery as Asset);
  const { image } = await keepPicture('/tmp/shot.png', 'Photos');
  // Stands for an address stored before the update: only its file name counts, and today's folder
  // is put in front again.
  const moved = image.replace('file:///own', 'file:///before');
  expect(await keptPictureUri(moved)).toBe(image);
  expect(mockFiles).toContain(image);
});
