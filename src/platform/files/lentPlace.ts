import { Directory, File, Paths } from 'expo-file-system';

export const LENT = 'lent';

let count = 0;

/** A place for a file that is used and deleted. Other apps see the name that it has, and are let in here. */
export const lentPlace = (name: string) => {
  count += 1;
  const folder = new Directory(Paths.cache, LENT, `${Date.now()}-${count}`);
  folder.create({ intermediates: true, idempotent: true });
  return new File(folder, name);
};
