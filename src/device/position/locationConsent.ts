import { storedRecord } from '@/platform/storage/storedRecord';

/** Whether the user has ever switched on the location in the app itself. It is never reset. */
const consent = storedRecord('permission_location', false);

export const getStoragePermissionLocationModal = consent.read;
export const setStoragePermissionLocationModal = consent.write;
