import { storedRecord } from '@/platform/storage/storedRecord';

/** Whether the person has once switched on the location in the app itself. It is never taken back. */
const consent = storedRecord('permission_location', false);

export const getStoragePermissionLocationModal = consent.read;
export const setStoragePermissionLocationModal = consent.write;
