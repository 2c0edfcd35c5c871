import type { PermissionResponse } from 'expo';
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { showAlert } from '../alerts/showAlert';
import type { Permission, PermissionResult, Rationale } from './types';

export type { Permission, PermissionResult } from './types';

type Source = { check: () => Promise<PermissionResponse>; ask: () => Promise<PermissionResponse> };

/** The phone gives both at once. */
const calendar = async (): Promise<Source> => {
  const { getCalendarPermissions, requestCalendarPermissions } = await import('expo-calendar');
  return { check: () => getCalendarPermissions(), ask: () => requestCalendarPermissions() };
};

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
 * location alone, which is enough to find what is near. A package is loaded when somebody first asks.
 */
const SOURCES: Record<Permission, () => Promise<Source>> = {
  location: async () => {
    const location = await import('expo-location');
    return { check: location.getForegroundPermissionsAsync, ask: location.requestForegroundPermissionsAsync };
  },
  notifications: async () => notices,
  camera: async () => {
    const { Camera } = await import('expo-camera');
    return { check: Camera.getCameraPermissionsAsync, ask: Camera.requestCameraPermissionsAsync };
  },
  microphone: async () => {
    const audio = await import('expo-audio');
    return { check: audio.getRecordingPermissionsAsync, ask: audio.requestRecordingPermissionsAsync };
  },
  write_storage: async () => {
    const media = await import('expo-media-library');
    return { check: () => media.getPermissionsAsync(true), ask: () => media.requestPermissionsAsync(true) };
  },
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
  resultOf(await (await SOURCES[permission]()).check());

export const requestPermission = async (permission: Permission, rationale?: Rationale): Promise<PermissionResult> => {
  const { check, ask } = await SOURCES[permission]();
  const known = await check();
  if (known.granted) return 'granted';
  const wasRefusedOnce = known.status === 'denied' && known.canAskAgain;
  if (wasRefusedOnce && rationale && !(await agrees(rationale))) return 'denied';
  return resultOf(await ask());
};
