import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { TEMP_FOLDER } from './createTempPath';

/** The app and its packages put files that the user takes, picks, records or shares, and smaller copies, into these folders. */
const FOLDERS = [TEMP_FOLDER, 'Audio', 'Camera', 'ImageManipulator', 'ImagePicker'];

/** Photos and videos taken for a web page: the web view leaves them in the app's folder of the shared storage. */
const takenForWebPages = () => {
  const [, user = '0', app] = /\/data\/(?:user\/(\d+)|data)\/([^/]+)/.exec(Paths.document.uri) ?? [];
  const folder = new Directory(`file:///storage/emulated/${user}/Android/data/${app}/files`);
  return folder.exists ? folder.list().filter(({ name }) => /^(image|video)-/.test(name)) : [];
};

/** Call this when the app starts: nobody uses the temporary files of its last run any more. */
export const clearTempFiles = () => {
  const folders = FOLDERS.map((name) => new Directory(Paths.cache, name)).filter(({ exists }) => exists);
  for (const place of [...folders, ...takenForWebPages()]) place.delete();
};

/** Deletes the user's pictures, recordings and reports, and the cache of all pictures they have seen. */
export const clearUserFiles = async (): Promise<void> => {
  clearTempFiles();
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
};
