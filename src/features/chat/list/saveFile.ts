import { fileNameOf } from '@/device/capture/fileNameOf';
import type { ChatFile } from '@/platform/chat/types';
import { saveToDownloads } from '@/platform/downloads/saveToDownloads';
import { ExpectedError } from '@/platform/errorReports/reportError';

/** Saves a file of the conversation to the phone's downloads. */
export const saveFile = async ({ url, name, type }: ChatFile) => {
  const response = await fetch(url).catch((cause) => {
    throw new ExpectedError('Could not reach the file', { cause });
  });
  if (!response.ok) throw new ExpectedError(`Could not download the file: ${response.status}`);
  const content = new Uint8Array(await response.arrayBuffer());
  const [ending = ''] = /\.\w{1,8}$/.exec(name) ?? [];
  const title = fileNameOf(name.slice(0, name.length - ending.length));
  await saveToDownloads({ name: title + ending, mimeType: type.split(';')[0] ?? '', content });
};
