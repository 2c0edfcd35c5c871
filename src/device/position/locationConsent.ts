import { storedRecord } from '@/platform/storage/storedRecord';

const consent = storedRecord('permission_location', false);

/**
 * Whether the user has ever pressed "Enable Now" in `PermissionLocationModal`, even if they then refused the system's question.
 * It is never reset.
 */
export const getStoragePermissionLocationModal = consent.read;
export const setStoragePermissionLocationModal = consent.write;
