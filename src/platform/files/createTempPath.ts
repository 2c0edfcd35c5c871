import { Directory, File, Paths } from 'expo-file-system';

export const TEMP_FOLDER = 'temporary';

let count = 0;

/** A path for a temporary file. Other apps see its name when it is shared, and may read files in this folder. */
export const createTempPath = (name: string) => {
  count += 1;
  const folder = new Directory(Paths.cache, TEMP_FOLDER, `${Date.now()}-${count}`);
  folder.create({ intermediates: true, idempotent: true });
  return new File(folder, name);
};
