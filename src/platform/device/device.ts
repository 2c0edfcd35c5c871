/*
 * Reads the app's name, version and API level once, on load; a missing value becomes '' or 0.
 */
import { applicationName, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { platformApiLevel } from 'expo-device';
import type { Device } from './types';

export const device: Device = {
  applicationName: applicationName ?? '',
  readableVersion: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  apiLevel: platformApiLevel ?? 0,
};
