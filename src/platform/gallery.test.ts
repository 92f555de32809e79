import { Album, Asset } from 'expo-media-library';
import Share from 'react-native-share';

import { keepPicture, shareKeptPicture } from './gallery';

const mockFiles = new Set<string>();

jest.mock('react-native-share', () => ({ open: jest.fn() }));
jest.mock('expo-media-library', () => ({
  Album: { get: jest.fn(), create: jest.fn() },
  Asset: { create: jest.fn() },
}));
jest.mock('expo-file-system', () => ({
  Paths: { document: 'file:///own', cache: 'file:///cache' },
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

  mockFiles.clear();
  jest.mocked(Album.get).mockResolvedValue({ id: 'Photos' } as Album);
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
