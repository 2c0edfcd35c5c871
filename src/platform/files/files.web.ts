import { ExpectedError } from '../errorReports/reportError';
import { createBlobUri, readBlob, revokeBlobUri } from './blobUris';
import type { LocalFile } from './types';

export const appendFile = async (form: FormData, field: string, { uri, name, mimeType }: LocalFile): Promise<void> => {
  form.append(field, new Blob([await readBlob(uri)], { type: mimeType }), name);
};

const toBase64 = async (content: Blob) => {
  const reader = new FileReader();
  const ended = new Promise((done) => reader.addEventListener('loadend', done));
  reader.readAsDataURL(content);
  await ended;
  if (reader.error) throw reader.error;
  return String(reader.result).split(',')[1] ?? '';
};

export const readBase64 = async (uri: string): Promise<string> => toBase64(await readBlob(uri));

export const downloadBase64 = async (address: string): Promise<string> => {
  const response = await fetch(address).catch((cause) => {
    throw new ExpectedError('The file could not be loaded', { cause });
  });
  const content = response.ok ? await toBase64(await response.blob()) : '';
  if (!content) throw new ExpectedError(`There is no file behind the address: ${response.status}`);
  return content;
};

export const saveTempFile = async (_name: string, mimeType: string, content: string): Promise<string> =>
  createBlobUri(await readBlob(`data:${mimeType};base64,${content}`));

/** The browser may still be saving or sharing it. */
const DELETE_AFTER_MS = 60_000;

export const deleteFile = async (uri: string): Promise<void> => {
  setTimeout(() => revokeBlobUri(uri), DELETE_AFTER_MS);
};

/** Nothing to copy: a browser's file picker gives a temporary URI already. */
export const copyToTempFile = async (uri: string, _name: string): Promise<string> => uri;
