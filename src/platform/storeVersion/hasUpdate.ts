import { applicationId } from 'expo-application';
import { device } from '../device/device';
import { isNewerVersion } from './isNewerVersion';

/** The store has no API for this, but the HTML of the app's page contains the version. */
const VERSION = /\[\[\["(\d+(?:\.\d+)+)"\]\]/;

/** Whether the store has a newer version than the one installed. */
export const hasUpdate = async (): Promise<boolean> => {
  const response = await fetch(`https://play.google.com/store/apps/details?id=${applicationId}&hl=en`);
  const version = VERSION.exec(await response.text())?.[1];
  return version !== undefined && isNewerVersion(version, device.readableVersion);
};
