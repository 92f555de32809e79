import { File } from 'expo-file-system';

export interface PickedFile {
  uri: string;
  name: string;
  /** MIME type. */
  type: string;
}

/** Adds a file of the phone to a form. The phone's `fetch` reads any part that has `bytes`, unlike the types say. */
export async function appendFile(form: FormData, field: string, { uri, name, type }: PickedFile) {
  const part = { name, type, bytes: () => new File(uri).bytes() };
  form.append(field, part as unknown as Blob);
}
