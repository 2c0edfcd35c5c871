import { getApps } from '@react-native-firebase/app';

/** A build without the project's file has no Firebase app, and every call would fail. */
export const hasFirebase = () => getApps().length > 0;
