import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { TEMP_FOLDER } from './createTempPath';

/** Where the app and its packages put what somebody takes, picks, records, makes smaller or shares. */
const FOLDERS = [TEMP_FOLDER, 'Audio', 'Camera', 'ImageManipulator', 'ImagePicker'];

/** What was taken for a web page, the pharmacist's for instance: its view leaves that in the app's part of the shared storage. */
const takenForWebPages = () => {
  const [, user = '0', app] = /\/data\/(?:user\/(\d+)|data)\/([^/]+)/.exec(Paths.document.uri) ?? [];
  const folder = new Directory(`file:///storage/emulated/${user}/Android/data/${app}/files`);
  return folder.exists ? folder.list().filter(({ name }) => /^(image|video)-/.test(name)) : [];
};

/** For the app's start: what was lent when it ended last is used by nobody any more. */
export const clearTempFiles = () => {
  const folders = FOLDERS.map((name) => new Directory(Paths.cache, name)).filter(({ exists }) => exists);
  for (const place of [...folders, ...takenForWebPages()]) place.delete();
};

/** Leaves no picture, recording or report on the phone, and none that was looked at. */
export const clearUserFiles = async (): Promise<void> => {
  clearTempFiles();
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
};
