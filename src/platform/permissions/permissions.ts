import {
  getForegroundPermissionsAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import {
  type AndroidPermission,
  check,
  checkNotifications,
  PERMISSIONS,
  request,
  requestNotifications,
} from 'react-native-permissions';
import { showAlert } from '../alerts/showAlert';
import type { Permission, PermissionResult, Rationale } from './types';

export type { Permission, PermissionResult, Rationale } from './types';

const ANDROID: Record<Exclude<Permission, 'location' | 'notifications'>, AndroidPermission> = {
  camera: PERMISSIONS.ANDROID.CAMERA,
  microphone: PERMISSIONS.ANDROID.RECORD_AUDIO,
  write_storage: PERMISSIONS.ANDROID.WRITE_EXTERNAL_STORAGE,
  read_calendar: PERMISSIONS.ANDROID.READ_CALENDAR,
  write_calendar: PERMISSIONS.ANDROID.WRITE_CALENDAR,
};

const agrees = ({ title, message, buttonPositive, buttonNegative }: Rationale) =>
  new Promise<boolean>((answer) => {
    showAlert(title, message, [
      { text: buttonNegative, onPress: () => answer(false) },
      { text: buttonPositive, onPress: () => answer(true) },
    ]);
  });

const resultOf = ({ granted, canAskAgain }: LocationPermissionResponse): PermissionResult =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';

/**
 * Android wants the exact and the rough place asked for together, as the location package does; people may give the rough
 * one alone, which is enough to find what is near. It also remembers a refusal for good, which Android tells only in
 * answer to the question.
 */
const requestLocation = async (rationale?: Rationale) => {
  const known = await getForegroundPermissionsAsync();
  if (known.granted) return 'granted';
  const wasRefusedOnce = known.status === 'denied' && known.canAskAgain;
  if (wasRefusedOnce && rationale && !(await agrees(rationale))) return 'denied';
  return resultOf(await requestForegroundPermissionsAsync());
};

export const checkPermission = async (permission: Permission): Promise<PermissionResult> => {
  if (permission === 'location') return resultOf(await getForegroundPermissionsAsync());
  return permission === 'notifications' ? (await checkNotifications()).status : check(ANDROID[permission]);
};

export const requestPermission = async (permission: Permission, rationale?: Rationale): Promise<PermissionResult> => {
  if (permission === 'location') return requestLocation(rationale);
  return permission === 'notifications'
    ? (await requestNotifications(['alert', 'badge', 'sound'], rationale)).status
    : request(ANDROID[permission], rationale);
};
