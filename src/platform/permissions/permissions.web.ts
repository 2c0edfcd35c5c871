import { reportError } from '../errorReports/reportError';
import { getPosition } from '../position/position';
import type { Permission, PermissionResult, Rationale } from './types';

/** The browser's names; what it has no question for (its pickers ask by themselves) is always granted. */
const NAMES: Partial<Record<Permission, string>> = {
  location: 'geolocation',
  notifications: 'notifications',
  camera: 'camera',
  microphone: 'microphone',
};

const RESULTS: Record<PermissionState, PermissionResult> = { prompt: 'denied', denied: 'blocked', granted: 'granted' };

export const checkPermission = async (permission: Permission): Promise<PermissionResult> => {
  const name = NAMES[permission];
  if (!name) return 'granted';
  try {
    const { state } = await navigator.permissions.query({ name: name as PermissionName });
    return RESULTS[state];
  } catch (error) {
    // A thing that this browser does not know.
    reportError(error, { unless: 'TypeError' });
    return 'unavailable';
  }
};

const openCamera = async (what: MediaStreamConstraints) => {
  const stream = await navigator.mediaDevices.getUserMedia(what);
  for (const track of stream.getTracks()) track.stop();
};

/** A browser asks when the thing itself is used. */
const ask: Partial<Record<Permission, () => Promise<unknown>>> = {
  location: () => getPosition({ timeoutMs: 60_000, maximumAgeMs: Number.POSITIVE_INFINITY }),
  notifications: () => Notification.requestPermission(),
  camera: () => openCamera({ video: true }),
  microphone: () => openCamera({ audio: true }),
};

export const requestPermission = async (permission: Permission, _rationale?: Rationale): Promise<PermissionResult> => {
  if ((await checkPermission(permission)) === 'denied')
    await ask[permission]?.().catch((error) => reportError(error, { unless: ['NotAllowedError', 'NotFoundError'] }));
  return checkPermission(permission);
};
