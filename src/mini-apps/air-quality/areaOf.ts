import type { Position } from '@/platform/position/types';

/**
 * A key for a place, to about a kilometre. The phone's position changes a little each time it is read, but what belongs to the
 * place needn't be loaded anew.
 */
export const areaOf = ({ latitude, longitude }: Position) => `${latitude.toFixed(2)} ${longitude.toFixed(2)}`;
