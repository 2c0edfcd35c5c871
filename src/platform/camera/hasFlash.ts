import { hasPlatformFeatureAsync } from 'expo-device';

export const hasFlash = () => hasPlatformFeatureAsync('android.hardware.camera.flash');
