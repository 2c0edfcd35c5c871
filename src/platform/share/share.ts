import { File } from 'expo-file-system';
import type { ShareOptions } from 'react-native-share';
import { createTempPath } from '../files/createTempPath';
import { deleteSoon } from '../files/withTempFile';
import { untilAppReturns } from '../waiting/untilAppReturns';
import type { SharedFile, SharedText, ShareResult } from './types';

const open = async (options: ShareOptions): Promise<ShareResult> => {
  const { default: Share } = await import('react-native-share');
  const answer = await untilAppReturns(Share.open({ ...options, failOnCancel: false }));
  return answer?.success ? 'shared' : 'dismissed';
};

export const shareText = ({ message, title }: SharedText) => open({ message, title });

/** Shares a file and deletes it soon after, even if the user cancels. */
export const shareFile = async ({ uri, name, mimeType, title, message }: SharedFile) => {
  const place = createTempPath(name);
  await new File(uri).move(place);
  try {
    return await open({ url: place.uri, type: mimeType, title, message });
  } finally {
    // The chosen app has yet to read the file.
    deleteSoon(place.uri);
  }
};
