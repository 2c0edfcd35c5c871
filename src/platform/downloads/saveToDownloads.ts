import { Directory, File } from 'expo-file-system';
import { device } from '../device/device';
import { ExpectedError } from '../errorReports/reportError';
import { requestPermission } from '../permissions/permissions';
import type { Download } from './types';

/** From this version on, apps can write into the folder without a permission, but see only their own files there. */
const ANDROID_11 = 30;

const FOLDER = 'file:///sdcard/Download';
const MOST_NAMES = 50;

/** "report.csv", "report (1).csv", "report (2).csv" ... */
const nameFor = (name: string, turn: number) =>
  turn === 0 ? name : name.replace(/(\.[^.]*)?$/, (ending) => ` (${turn})${ending}`);

/** Saves a file in the phone's download folder, and returns the name that it got there. */
export const saveToDownloads = async ({ name, mimeType, content }: Download): Promise<string> => {
  if (device.apiLevel < ANDROID_11 && (await requestPermission('write_storage')) !== 'granted')
    throw new ExpectedError('Files may not be saved');

  const folder = new Directory(FOLDER);
  for (let turn = 0; turn < MOST_NAMES; turn += 1) {
    const free = nameFor(name, turn);
    if (new File(folder, free).exists) continue;
    const file = folder.createFile(free, mimeType);
    // The name is taken by another app's file, which this app can't see.
    if (!file.exists) continue;
    file.write(content);
    return free;
  }
  throw new ExpectedError(`There are too many files like ${name}`);
};
