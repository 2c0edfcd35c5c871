import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { WheelZoom } from './types';

/** A phone has no wheel. */
export const useWheelZoom = (_view: RefObject<View | null>, _zoom: WheelZoom): void => {};
