import type { SharedPdf } from './sharePdf';

export type { SharedPdf } from './sharePdf';

export const mayDownload = async () => true;

function save(file: File) {
  const href = URL.createObjectURL(file);
  Object.assign(document.createElement('a'), { href, download: file.name }).click();
  setTimeout(() => URL.revokeObjectURL(href), 60_000);
}

/** A browser can't name the target. One without a share sheet saves the file, for her to attach. */
export async function sharePdf({ name, bytes, title, message }: SharedPdf): Promise<unknown> {
  const file = new File([bytes], name, { type: 'application/pdf' });
  const shared = { title, text: message, files: [file] };
  if (!navigator.canShare?.(shared)) return save(file);
  // After a long download the browser no longer counts her press, and refuses the sheet.
  return navigator.share(shared).catch((error: Error) => error.name === 'AbortError' || save(file));
}
