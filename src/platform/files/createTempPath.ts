import { Directory, File, Paths } from 'expo-file-system';

export const TEMP_FOLDER = 'lent';

let count = 0;

/** A place for a file that is used and deleted. Other apps see the name that it has, and are let in here. */
export const createTempPath = (name: string) => {
  count += 1;
  const folder = new Directory(Paths.cache, TEMP_FOLDER, `${Date.now()}-${count}`);
  folder.create({ intermediates: true, idempotent: true });
  return new File(folder, name);
};
