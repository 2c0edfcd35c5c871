import { File } from 'expo-file-system';
import { ExpectedError } from '../errorReports/reportError';
import { createTempPath } from './createTempPath';
import type { LocalFile } from './types';

/**
 * Adds a file to a form that is uploaded with `fetch`, which refuses {uri, name, type} and can make no `Blob` of its own:
 * it takes whatever can hand out its bytes.
 */
export const appendFile = async (form: FormData, field: string, { uri, name, mimeType }: LocalFile): Promise<void> => {
  const content = new Uint8Array(await new File(uri).arrayBuffer());
  const part = { name, type: mimeType, size: content.length, bytes: async () => content };
  form.append(field, part as unknown as Blob);
};

/** Its bytes as Base64 text, for services that take files within JSON. */
export const readBase64 = (uri: string): Promise<string> => new File(uri).base64();

/** The same for what lies behind an address of the web. What comes with a refusal is no file. */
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

/** Puts Base64 text into a file that is lent, and gives its address. */
export const saveTempFile = async (name: string, _mimeType: string, content: string): Promise<string> => {
  const file = createTempPath(name);
  file.write(content, { encoding: 'base64' });
  return file.uri;
};

/** A file that has gone already is fine. */
export const deleteFile = async (uri: string): Promise<void> => {
  const file = new File(uri);
  if (file.exists) file.delete();
};

/** Puts a copy of another app's file where it is lent: in the background, as a cloud may have to load it first. */
export const copyToTempFile = async (uri: string, name: string): Promise<string> => {
  const [file, place] = [new File(uri), createTempPath(name)];
  await file.copy(place);
  // Of one that only comes as a stream, nothing is copied.
  if (!place.size) place.write(await file.bytes());
  return place.uri;
};
