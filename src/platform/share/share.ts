import Share, { type ShareOptions } from 'react-native-share';
import type { SharedFile, SharedText, ShareResult } from './types';

export type { ShareResult } from './types';

const open = async (options: ShareOptions): Promise<ShareResult> => {
  const { success } = await Share.open({ ...options, failOnCancel: false });
  return success ? 'shared' : 'dismissed';
};

export const shareText = ({ message, title }: SharedText) => open({ message, title });

export const shareFile = ({ uri, name, mimeType, title, message }: SharedFile) =>
  open({ url: uri, filename: name, type: mimeType, title, message, useInternalStorage: true });
