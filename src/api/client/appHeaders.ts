import { device } from '@/platform/device/device';

/** Sent without the patch number: 3.12.7 becomes 3.12.0. */
const version = device.readableVersion.replace(/(\d+\.\d+)\.\d+$/, '$1.0');

/** For services that need to know the app's version. */
export const appHeaders = { 'content-type': 'application/json', 'app-version': version };
