import type { LocalFile } from './types';

export type { LocalFile } from './types';

const read = async (uri: string) => (await fetch(uri)).blob();

export const appendFile = async (form: FormData, field: string, { uri, name, mimeType }: LocalFile): Promise<void> => {
  form.append(field, new Blob([await read(uri)], { type: mimeType }), name);
};

export const readBase64 = async (uri: string): Promise<string> => {
  const reader = new FileReader();
  const ended = new Promise((done) => reader.addEventListener('loadend', done));
  reader.readAsDataURL(await read(uri));
  await ended;
  if (reader.error) throw reader.error;
  return String(reader.result).split(',')[1] ?? '';
};

export const deleteFile = async (uri: string): Promise<void> => URL.revokeObjectURL(uri);
