import { Directory, File, Paths } from 'expo-file-system';
import Share, { type ShareOptions } from 'react-native-share';
import type { SharedFile, SharedText, ShareResult } from './types';

export type { ShareResult } from './types';

const open = async (options: ShareOptions): Promise<ShareResult> => {
  const { success } = await Share.open({ ...options, failOnCancel: false });
  return success ? 'shared' : 'dismissed';
};

export const shareText = ({ message, title }: SharedText) => open({ message, title });

/** Other apps see the name that the file has, and are let into this folder but not into every other. */
const copyUnderName = async (uri: string, name: string) => {
  const folder = new Directory(Paths.cache, 'shared');
  folder.create({ intermediates: true, idempotent: true });
  const copy = new File(folder, name);
  await new File(uri).copy(copy, { overwrite: true });
  return copy.uri;
};

export const shareFile = async ({ uri, name, mimeType, title, message }: SharedFile) =>
  open({ url: await copyUnderName(uri, name), type: mimeType, title, message });
