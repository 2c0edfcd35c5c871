import { DEVICE_WIDTH } from '@/base/config';

export const TAG_GAP = 10;
export const TAG_INSET = 16;

/** Four chips fill the width. */
export const TAG_WIDTH = (DEVICE_WIDTH - 2 * TAG_INSET - 3 * TAG_GAP) / 4;
export const TAG_HEIGHT = TAG_WIDTH - 5;
export const TAG_RADIUS = 12;

/** The tab below a chosen chip. A part of it is hidden behind the chip. */
export const TAB_HEIGHT = (TAG_WIDTH * 17) / 80;
export const TAG_SLOT_HEIGHT = TAG_HEIGHT + TAB_HEIGHT - 4;
