import { File } from 'expo-file-system';
import type { ShareOptions } from 'react-native-share';
import { deleteSoon } from '../files/lendFile';
import { lentPlace } from '../files/lentPlace';
import { answered } from '../waiting/answered';
import type { SharedFile, SharedText, ShareResult } from './types';

const open = async (options: ShareOptions): Promise<ShareResult> => {
  const { default: Share } = await import('react-native-share');
  const answer = await answered(Share.open({ ...options, failOnCancel: false }));
  return answer?.success ? 'shared' : 'dismissed';
};

export const shareText = ({ message, title }: SharedText) => open({ message, title });

/** Takes the file over: soon after it was shared, or not, it has gone. */
export const shareFile = async ({ uri, name, mimeType, title, message }: SharedFile) => {
  const place = lentPlace(name);
  await new File(uri).move(place);
  try {
    return await open({ url: place.uri, type: mimeType, title, message });
  } finally {
    // Whoever was chosen has yet to read it.
    deleteSoon(place.uri);
  }
};
