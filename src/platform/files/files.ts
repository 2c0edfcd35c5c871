import { File } from 'expo-file-system';
import { ExpectedError } from '../errorReports/reportError';
import { createTempPath } from './createTempPath';
import type { LocalFile } from './types';

/**
 * Adds a file to a form that is uploaded with Expo's `fetch`. That refuses {uri, name, type}, and React Native can't create a
 * `Blob` from bytes, but any object with a `bytes` method is accepted.
 */
export const appendFile = async (form: FormData, field: string, { uri, name, mimeType }: LocalFile): Promise<void> => {
  const content = new Uint8Array(await new File(uri).arrayBuffer());
  const part = { name, type: mimeType, size: content.length, bytes: async () => content };
  form.append(field, part as unknown as Blob);
};

/** The file's content as Base64, for services that take files in JSON. */
export const readBase64 = (uri: string): Promise<string> => new File(uri).base64();

/** The same for a file on the web. The content of an error response doesn't count as a file. */
export const downloadBase64 = async (address: string): Promise<string> => {
  const place = createTempPath('download');
  try {
    const content = await (await File.downloadFileAsync(address, place, { idempotent: true })).base64();
    if (content) return content;
  } catch (cause) {
    throw new ExpectedError('The file could not be loaded', { cause });
  } finally {
    if (place.exists) place.delete();
  }
  throw new ExpectedError('The loaded file is empty');
};

/** Saves Base64 content as a temporary file, and returns its URI. */
export const saveTempFile = async (name: string, _mimeType: string, content: string): Promise<string> => {
  const file = createTempPath(name);
  file.write(content, { encoding: 'base64' });
  return file.uri;
};

/** Does nothing if the file is gone already. */
export const deleteFile = async (uri: string): Promise<void> => {
  const file = new File(uri);
  if (file.exists) file.delete();
};

/** Copies another app's file to a temporary one, without blocking the app: a cloud file may have to be downloaded first. */
export const copyToTempFile = async (uri: string, name: string): Promise<string> => {
  const [file, place] = [new File(uri), createTempPath(name)];
  await file.copy(place);
  // If the source is only available as a stream, `copy` gives an empty file.
  if (!place.size) place.write(await file.bytes());
  return place.uri;
};
