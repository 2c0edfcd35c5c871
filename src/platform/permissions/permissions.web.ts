/*
 * Checks and requests permissions in the browser. A check queries the browser without asking the
 * user; a request uses the feature itself to bring up the browser's question, ignores what that
 * returns, and checks again for the result.
 */
import { reportError } from '../errorReports/reportError';
import { getPosition } from '../position/position';
import type { Permission, PermissionResult, Rationale } from './types';

/** The browser's names. Permissions that it doesn't have are always granted, as its file pickers ask by themselves. */
const NAMES: Partial<Record<Permission, string>> = {
  location: 'geolocation',
  notifications: 'notifications',
  camera: 'camera',
  microphone: 'microphone',
};

/**
 * `prompt` becomes "denied" because the app may still ask then; the browser's own `denied` becomes
 * "blocked", as asking again would not help.
 */
const RESULTS: Record<PermissionState, PermissionResult> = { prompt: 'denied', denied: 'blocked', granted: 'granted' };

export const checkPermission = async (permission: Permission): Promise<PermissionResult> => {
  const name = NAMES[permission];
  if (!name) return 'granted';
  try {
    const { state } = await navigator.permissions.query({ name: name as PermissionName });
    return RESULTS[state];
  } catch (error) {
    // This browser doesn't know the permission.
    reportError(error, { unless: 'TypeError' });
    // `requestPermission` only asks on "denied", so a permission that can't be queried is never
    // asked for.
    return 'unavailable';
  }
};

const openCamera = async (what: MediaStreamConstraints) => {
  const stream = await navigator.mediaDevices.getUserMedia(what);
  // The stream was only opened for the question; with its tracks running, the camera or microphone
  // would stay in use.
  for (const track of stream.getTracks()) track.stop();
};

/** A browser only asks when the feature itself is used. */
const ask: Partial<Record<Permission, () => Promise<unknown>>> = {
  // The position is thrown away, so a known one of any age will do.
  location: () => getPosition({ timeoutMs: 60_000, maximumAgeMs: Number.POSITIVE_INFINITY }),
  notifications: () => Notification.requestPermission(),
  camera: () => openCamera({ video: true }),
  microphone: () => openCamera({ audio: true }),
};

export const requestPermission = async (permission: Permission, _rationale?: Rationale): Promise<PermissionResult> => {
  // A failed or refused question doesn't reject the request: the error goes to `reportError`, and
  // the second check decides the result.
  if ((await checkPermission(permission)) === 'denied')
    await ask[permission]?.().catch((error) => reportError(error, { unless: ['NotAllowedError', 'NotFoundError'] }));
  return checkPermission(permission);
};
