import { ExpectedError } from '../errorReports/reportError';
import { lendContent, readContent, takeBack } from './lentContent';
import type { LocalFile } from './types';

export const appendFile = async (form: FormData, field: string, { uri, name, mimeType }: LocalFile): Promise<void> => {
  form.append(field, new Blob([await readContent(uri)], { type: mimeType }), name);
};

const toBase64 = async (content: Blob) => {
  const reader = new FileReader();
  const ended = new Promise((done) => reader.addEventListener('loadend', done));
  reader.readAsDataURL(content);
  await ended;
  if (reader.error) throw reader.error;
  return String(reader.result).split(',')[1] ?? '';
};

export const readBase64 = async (uri: string): Promise<string> => toBase64(await readContent(uri));

export const downloadBase64 = async (address: string): Promise<string> => {
  const response = await fetch(address).catch((cause) => {
    throw new ExpectedError('The file could not be loaded', { cause });
  });
  const content = response.ok ? await toBase64(await response.blob()) : '';
  if (!content) throw new ExpectedError(`There is no file behind the address: ${response.status}`);
  return content;
};

export const writeBase64 = async (_name: string, mimeType: string, content: string): Promise<string> =>
  lendContent(await readContent(`data:${mimeType};base64,${content}`));

/** The browser may still be saving or sharing it. */
const STILL_READ = 60_000;

export const deleteFile = async (uri: string): Promise<void> => {
  setTimeout(() => takeBack(uri), STILL_READ);
};

/** A browser's picker lends one already. */
export const lendCopy = async (uri: string, _name: string): Promise<string> => uri;
