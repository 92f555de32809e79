import type { SharedPicture } from './sharePicture';

export type { SharedPicture } from './sharePicture';

/** Fetches a picture and gives what opens the share sheet with it; a picture that can't be had is an error. */
export async function pictureToShare({
  url,
  title,
  message,
}: SharedPicture): Promise<() => Promise<unknown>> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`Picture: ${response.status}`);
  const shared = {
    title,
    text: message,
    files: [new File([await response.blob()], 'page.png', { type: 'image/png' })],
  };
  if (!navigator.canShare?.(shared)) throw new Error('This browser shares no pictures');
  return () =>
    navigator.share(shared).catch((error: Error) => {
      // She has closed the sheet again.
      if (error.name !== 'AbortError') throw error;
    });
}
