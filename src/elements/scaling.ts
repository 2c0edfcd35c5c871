import { DEVICE_HEIGHT, DEVICE_WIDTH } from '@/base/config';

/** The app is drawn for a window of 390 by 844; there every size is as written. */
const WINDOW = Math.min(DEVICE_WIDTH, DEVICE_HEIGHT) / 390;

/** Follows the window only by the given share. */
export const moderateScale = (size: number, factor = 0.5) => size + (WINDOW * size - size) * factor;
