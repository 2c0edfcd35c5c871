import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { LENT } from './lentPlace';

/** Where the app and its packages put what somebody takes, picks, records, makes smaller or shares. */
const FOLDERS = [LENT, 'Audio', 'Camera', 'DocumentPicker', 'ImageManipulator', 'ImagePicker'];

/** For the app's start: what was lent when it ended last is used by nobody any more. */
export const clearLentFiles = () => {
  for (const name of FOLDERS) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
};

/** Leaves no picture, recording or report on the phone, and none that was looked at. */
export const forgetFiles = async (): Promise<void> => {
  clearLentFiles();
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
};
