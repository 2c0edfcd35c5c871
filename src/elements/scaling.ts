import { DEVICE_HEIGHT, DEVICE_WIDTH } from '@/base/config';

/** The window's width relative to the design, which is 390 points wide. */
const WINDOW = Math.min(DEVICE_WIDTH, DEVICE_HEIGHT) / 390;

/** Scales a size with the window, but only by the share `factor` of the difference. */
export const moderateScale = (size: number, factor = 0.5) => size + (WINDOW * size - size) * factor;
