/*
 * Takes name and version from the Expo config; the other two are constants.
 */
import Constants from 'expo-constants';
import type { Device } from './types';

const { name = '', version = '' } = Constants.expoConfig ?? {};

export const device: Device = {
  applicationName: name,
  readableVersion: version,
  buildNumber: '1',
  apiLevel: 35,
};
