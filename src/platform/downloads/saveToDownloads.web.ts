import { createDomElement } from '../browser/createDomElement';
import type { Download } from './types';

/** Returns the requested name: a browser doesn't tell under which name it saved the file. */
export const saveToDownloads = async ({ name, mimeType, content }: Download): Promise<string> => {
  const uri = URL.createObjectURL(new Blob([content], { type: mimeType }));
  createDomElement('a', { href: uri, download: name }).click();
  // The browser reads it a moment later.
  setTimeout(() => URL.revokeObjectURL(uri), 60_000);
  return name;
};
