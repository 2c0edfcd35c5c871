import type { LocalFile } from './types';

export type { LocalFile } from './types';

export const appendFile = async (form: FormData, field: string, { uri, name, mimeType }: LocalFile): Promise<void> => {
  const content = await (await fetch(uri)).blob();
  form.append(field, new Blob([content], { type: mimeType }), name);
};
