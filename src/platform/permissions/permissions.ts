import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { showAlert } from '../alerts/showAlert';
import { fastKeyValueStore } from '../storage/fastKeyValueStore';
import { untilAppReturns } from '../waiting/untilAppReturns';
import type { Permission, PermissionResult, Rationale } from './types';

type Answer = { status: string; granted: boolean; canAskAgain: boolean };
type Source = { check: () => Promise<Answer>; ask: () => Promise<Answer> };

/** Android grants reading and writing together. */
const calendar = async (): Promise<Source> => {
  const { getCalendarPermissions, requestCalendarPermissions } = await import('expo-calendar');
  return { check: () => getCalendarPermissions(), ask: () => requestCalendarPermissions() };
};

const WAS_ASKED_KEY = 'were_notices_asked_for';

/**
 * Android reports "denied" for notifications before the user was ever asked, and allows another request at each start after a
 * refusal. Here the permission only counts as refused after a request, and then for good.
 */
const notifications: Source = {
  check: async () => {
    const known = await getPermissionsAsync();
    if (known.granted || !known.canAskAgain) return known;
    const wasAsked = fastKeyValueStore.getBoolean(WAS_ASKED_KEY) === true;
    return { ...known, status: 'undetermined', canAskAgain: !wasAsked };
  },
  ask: async () => {
    fastKeyValueStore.set(WAS_ASKED_KEY, true);
    return requestPermissionsAsync();
  },
};

/**
 * Android only reports a final refusal as the answer to a request; these packages remember it. The rough location is enough, as
 * it finds what is nearby. Each package is loaded when it is first needed.
 */
const SOURCES: Record<Permission, () => Promise<Source>> = {
  location: async () => {
    const location = await import('expo-location');
    return { check: location.getForegroundPermissionsAsync, ask: location.requestForegroundPermissionsAsync };
  },
  notifications: async () => notifications,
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

const confirmRationale = ({ title, message, buttonPositive, buttonNegative }: Rationale) =>
  new Promise<boolean>((answer) => {
    showAlert(title, message, [
      { text: buttonNegative, onPress: () => answer(false) },
      { text: buttonPositive, onPress: () => answer(true) },
    ]);
  });

const resultOf = ({ granted, canAskAgain }: Answer): PermissionResult => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

export const checkPermission = async (permission: Permission): Promise<PermissionResult> =>
  resultOf(await (await SOURCES[permission]()).check());

export const requestPermission = async (permission: Permission, rationale?: Rationale): Promise<PermissionResult> => {
  const { check, ask } = await SOURCES[permission]();
  const known = await check();
  if (known.granted) return 'granted';
  const wasRefusedOnce = known.status === 'denied' && known.canAskAgain;
  if (wasRefusedOnce && rationale && !(await confirmRationale(rationale))) return 'denied';
  return resultOf((await untilAppReturns(ask())) ?? (await check()));
};
