import type { PermissionResponse } from 'expo';
import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from 'expo-audio';
import { getCalendarPermissions, requestCalendarPermissions } from 'expo-calendar';
import { Camera } from 'expo-camera';
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import * as media from 'expo-media-library';
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { showAlert } from '../alerts/showAlert';
import type { Permission, PermissionResult, Rationale } from './types';

export type { Permission, PermissionResult, Rationale } from './types';

type Source = { check: () => Promise<PermissionResponse>; ask: () => Promise<PermissionResponse> };

/** The phone gives both at once. */
const calendar: Source = { check: () => getCalendarPermissions(), ask: () => requestCalendarPermissions() };

/** A refusal is one: nobody is asked again at each start whether they want notices, as the phone would let the app do. */
const notices: Source = {
  check: async () => {
    const known = await getPermissionsAsync();
    return { ...known, canAskAgain: known.canAskAgain && known.status !== 'denied' };
  },
  ask: () => requestPermissionsAsync(),
};

/**
 * Android tells a refusal for good only in answer to the question; these packages remember it. People may give the rough
 * location alone, which is enough to find what is near.
 */
const SOURCES: Record<Permission, Source> = {
  location: { check: getForegroundPermissionsAsync, ask: requestForegroundPermissionsAsync },
  notifications: notices,
  camera: { check: Camera.getCameraPermissionsAsync, ask: Camera.requestCameraPermissionsAsync },
  microphone: { check: getRecordingPermissionsAsync, ask: requestRecordingPermissionsAsync },
  write_storage: { check: () => media.getPermissionsAsync(true), ask: () => media.requestPermissionsAsync(true) },
  read_calendar: calendar,
  write_calendar: calendar,
};

const agrees = ({ title, message, buttonPositive, buttonNegative }: Rationale) =>
  new Promise<boolean>((answer) => {
    showAlert(title, message, [
      { text: buttonNegative, onPress: () => answer(false) },
      { text: buttonPositive, onPress: () => answer(true) },
    ]);
  });

const resultOf = ({ granted, canAskAgain }: PermissionResponse): PermissionResult =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';

export const checkPermission = async (permission: Permission): Promise<PermissionResult> =>
  resultOf(await SOURCES[permission].check());

export const requestPermission = async (permission: Permission, rationale?: Rationale): Promise<PermissionResult> => {
  const { check, ask } = SOURCES[permission];
  const known = await check();
  if (known.granted) return 'granted';
  const wasRefusedOnce = known.status === 'denied' && known.canAskAgain;
  if (wasRefusedOnce && rationale && !(await agrees(rationale))) return 'denied';
  return resultOf(await ask());
};
