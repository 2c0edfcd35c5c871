import { DEVICE_HEIGHT, DEVICE_WIDTH } from '@/base/config';

const SHORT_SIDE = Math.min(DEVICE_WIDTH, DEVICE_HEIGHT);
const LONG_SIDE = Math.max(DEVICE_WIDTH, DEVICE_HEIGHT);

/** The app is drawn for a window of 390 by 844; there every size is as written. */
export const scale = (size: number) => (SHORT_SIDE / 390) * size;

export const verticalScale = (size: number) => (LONG_SIDE / 844) * size;

/** Follows the window only by the given share. */
export const moderateScale = (size: number, factor = 0.5) => size + (scale(size) - size) * factor;

export const moderateVerticalScale = (size: number, factor = 0.5) => size + (verticalScale(size) - size) * factor;
