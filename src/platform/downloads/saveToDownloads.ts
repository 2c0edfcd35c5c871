import { Directory, File } from 'expo-file-system';
import { device } from '../device/device';
import { ExpectedError } from '../errorReports/reportError';
import { requestPermission } from '../permissions/permissions';
import type { Download } from './types';

/** From here on every app may put files of its own into the folder, and sees only those. */
const ANDROID_11 = 30;

const FOLDER = 'file:///sdcard/Download';
const MOST_NAMES = 50;

/** "report.csv", "report (1).csv", "report (2).csv" ... */
const nameFor = (name: string, turn: number) =>
  turn === 0 ? name : name.replace(/(\.[^.]*)?$/, (ending) => ` (${turn})${ending}`);

/** Puts a file where people look for what they have downloaded, and returns the name that it has there. */
export const saveToDownloads = async ({ name, mimeType, content }: Download): Promise<string> => {
  if (device.apiLevel < ANDROID_11 && (await requestPermission('write_storage')) !== 'granted')
    throw new ExpectedError('Files may not be saved');

  const folder = new Directory(FOLDER);
  for (let turn = 0; turn < MOST_NAMES; turn += 1) {
    const free = nameFor(name, turn);
    if (new File(folder, free).exists) continue;
    const file = folder.createFile(free, mimeType);
    // Another app's file has the name, and can't be seen.
    if (!file.exists) continue;
    file.write(content);
    return free;
  }
  throw new ExpectedError(`There are too many files like ${name}`);
};
