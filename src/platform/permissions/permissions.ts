import {
  type AndroidPermission,
  check,
  checkNotifications,
  PERMISSIONS,
  request,
  requestNotifications,
} from 'react-native-permissions';
import type { Permission, PermissionResult, Rationale } from './types';

export type { Permission, PermissionResult, Rationale } from './types';

const ANDROID: Record<Exclude<Permission, 'notifications'>, AndroidPermission> = {
  location: PERMISSIONS.ANDROID.ACCESS_FINE_LOCATION,
  camera: PERMISSIONS.ANDROID.CAMERA,
  microphone: PERMISSIONS.ANDROID.RECORD_AUDIO,
  photo_library: PERMISSIONS.ANDROID.READ_MEDIA_IMAGES,
  write_storage: PERMISSIONS.ANDROID.WRITE_EXTERNAL_STORAGE,
  calendar: PERMISSIONS.ANDROID.WRITE_CALENDAR,
};

export const checkPermission = async (permission: Permission): Promise<PermissionResult> =>
  permission === 'notifications' ? (await checkNotifications()).status : check(ANDROID[permission]);

export const requestPermission = async (permission: Permission, rationale?: Rationale): Promise<PermissionResult> =>
  permission === 'notifications'
    ? (await requestNotifications(['alert', 'badge', 'sound'], rationale)).status
    : request(ANDROID[permission], rationale);
