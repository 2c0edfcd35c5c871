import { Circle } from 'react-native-maps';
import type { MapCircleProps } from './types';

export const MapCircle = ({ latitude, longitude, radius, color, fill }: MapCircleProps) => (
  <Circle center={{ latitude, longitude }} radius={radius} strokeColor={color} strokeWidth={1.5} fillColor={fill} />
);
