import { Directory, File, Paths } from 'expo-file-system';
import { Album, Asset, requestPermissionsAsync } from 'expo-media-library';
import { PermissionsAndroid, Platform } from 'react-native';
import Share from 'react-native-share';

export interface KeptPicture {
  /** In the phone's gallery. */
  image: string;
  /** The app's own file, for other apps. */
  shareImageUri: string;
}

export interface SharedFile {
  uri: string;
  title: string;
  message: string;
}

/** Phones before Android 13 ask whether the app may write to the gallery; iOS shows albums only to who may see it all. */
export async function mayKeepPictures(): Promise<boolean> {
  if (Platform.OS === 'ios') return (await requestPermissionsAsync()).accessPrivileges === 'all';
  if (Number(Platform.Version) >= 33) return true;
  const answer = await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE');
  return answer === 'granted';
}

async function intoAlbum(uri: string, name: string): Promise<string> {
  const album = await Album.get(name);
  const asset = album
    ? await Asset.create(uri, album)
    : (await (await Album.create(name, [uri])).getAssets())[0];
  if (!asset) throw new Error('The gallery took no picture');
  return asset.getUri();
}

const ownFolder = () => new Directory(Paths.document, 'photos');

/** Puts a PNG picture into an album of the gallery. The snapshot it comes from goes with the app: it is copied. */
export async function keepPicture(uri: string, album: string): Promise<KeptPicture> {
  const folder = ownFolder();
  folder.create({ intermediates: true, idempotent: true });
  const file = new File(folder, `photo-${Date.now()}.png`);
  await new File(uri).copy(file);
  try {
    const image = await intoAlbum(file.uri, album);
    return { image: Platform.OS === 'ios' ? file.uri : image, shareImageUri: file.uri };
  } catch (error) {
    file.delete();
    throw error;
  }
}

/** An iPhone lends the gallery's files for a while only, so the app shows its own; its folder moves with each update. */
const today = (uri: string) =>
  Platform.OS === 'ios' && uri ? new File(ownFolder(), Paths.basename(uri)).uri : uri;

/** What an image shows for the address of a kept picture. */
export const keptPictureUri = async (uri: string): Promise<string> => today(uri);

/** Opens the share sheet with a kept picture. A sheet that she closes again is no error. */
export async function shareKeptPicture({ uri, title, message }: SharedFile): Promise<unknown> {
  // The share library serves files from the cache alone.
  const copy = new File(Paths.cache, 'shared-photo.png');
  await new File(today(uri)).copy(copy, { overwrite: true });
  return Share.open({ url: copy.uri, type: 'image/png', title, message, failOnCancel: false });
}
