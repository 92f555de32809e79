import { Album, Asset } from 'expo-media-library';

import { keepPicture } from './gallery';

const mockFiles = new Set<string>();

jest.mock('react-native-share', () => ({ open: jest.fn() }));
jest.mock('expo-media-library', () => ({
  Album: { get: jest.fn(), create: jest.fn() },
  Asset: { create: jest.fn() },
}));
jest.mock('expo-file-system', () => ({
  Paths: { document: 'file:///own' },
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
