import { appendFile } from '@/platform/files/files';
import type { LocalFile } from '@/platform/files/types';

const isFile = (value: unknown): value is LocalFile => typeof value === 'object' && value !== null && 'uri' in value;

/** The fields of a body as a form; nothing when there are none. */
export const toFormData = async (body: unknown) => {
  const fields = Object.entries(body ?? {}).filter(([, value]) => value !== undefined && value !== null);
  if (fields.length === 0) return undefined;
  const form = new FormData();
  for (const [name, value] of fields) {
    if (isFile(value)) await appendFile(form, name, value);
    else form.append(name, String(value));
  }
  return form;
};
