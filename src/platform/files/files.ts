import { File } from 'expo-file-system';
import type { LocalFile } from './types';

export type { LocalFile } from './types';

/**
 * Adds a file to a form that is uploaded with `fetch`, which refuses {uri, name, type} and can make no `Blob` of its own:
 * it takes whatever can hand out its bytes.
 */
export const appendFile = async (form: FormData, field: string, { uri, name, mimeType }: LocalFile): Promise<void> => {
  const content = new Uint8Array(await new File(uri).arrayBuffer());
  const part = { name, type: mimeType, bytes: async () => content };
  form.append(field, part as unknown as Blob);
};

/** Its bytes as Base64 text, for services that take files within JSON. */
export const readBase64 = (uri: string): Promise<string> => new File(uri).base64();

/** A file that has gone already is fine. */
export const deleteFile = async (uri: string): Promise<void> => {
  const file = new File(uri);
  if (file.exists) file.delete();
};
