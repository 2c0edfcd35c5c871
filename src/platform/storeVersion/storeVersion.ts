import { applicationId } from 'expo-application';
import { device } from '../device/device';
import { isNewer } from './isNewer';
import type { StoreVersion } from './types';

/** The store has no interface for this: its page names the version among its data. */
const VERSION = /\[\[\["(\d+(?:\.\d+)+)"\]\]/;

export const lookUpStoreVersion = async (): Promise<StoreVersion> => {
  const url = `https://play.google.com/store/apps/details?id=${applicationId}`;
  const response = await fetch(`${url}&hl=en`);
  const version = VERSION.exec(await response.text())?.[1];
  return { url, needsUpdate: version !== undefined && isNewer(version, device.readableVersion) };
};
