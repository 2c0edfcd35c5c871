import { getApps } from '@react-native-firebase/app';

/** A build without google-services.json has no Firebase app, and every call would fail. */
export const hasFirebase = () => getApps().length > 0;
