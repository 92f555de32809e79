import Share from 'react-native-share';

export interface SharedPicture {
  url: string;
  title: string;
  subject: string;
  message: string;
}

async function contentOf(url: string): Promise<string> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`Picture: ${response.status}`);
  const blob = await response.blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^data:[^,]*,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
}

/**
 * Fetches a picture and gives what opens the share sheet with it. A picture that can't be had or handed on is an
 * error; a sheet that she closes again is none.
 */
export async function pictureToShare({ url, ...about }: SharedPicture): Promise<() => Promise<unknown>> {
  const content = await contentOf(url);
  // The library serves no file from the outer storage, where it would write the picture.
  const picture = { url: `data:image/png;base64,${content}`, useInternalStorage: true };
  return () => Share.open({ ...about, ...picture, failOnCancel: false });
}
