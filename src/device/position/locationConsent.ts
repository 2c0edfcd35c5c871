import { reportError } from '@/platform/errorReports/reportError';
import { keyValueStore } from '@/platform/storage/keyValueStore';

/** Whether the person has once switched on the location in the app itself. It is never taken back. */
const KEY = 'permission_location';

export const getStoragePermissionLocationModal = async () => {
  try {
    return (await keyValueStore.getItem(KEY)) === 'true';
  } catch (error) {
    reportError(error);
    return false;
  }
};

export const setStoragePermissionLocationModal = async (isWanted: boolean) => {
  await keyValueStore.setItem(KEY, String(isWanted)).catch(reportError);
};
