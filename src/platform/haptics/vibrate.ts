import { Vibration } from 'react-native';

export const vibrate = (milliseconds: number) => Vibration.vibrate(milliseconds);
