import { hasPlatformFeatureAsync } from 'expo-device';

/** Whether the phone can light up what its camera sees. */
export const hasFlash = () => hasPlatformFeatureAsync('android.hardware.camera.flash');
