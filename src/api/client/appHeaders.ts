import { device } from '@/platform/device/device';

/** The server is told no patch numbers: 3.12.7 is sent as 3.12.0. */
const version = device.readableVersion.replace(/(\d+\.\d+)\.\d+$/, '$1.0');

/** For the services that want to know which app asks. */
export const appHeaders = { 'content-type': 'application/json', 'app-version': version };
