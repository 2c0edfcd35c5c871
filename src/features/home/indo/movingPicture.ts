import { moderateScale } from '@/elements/scaling';

/** How large the one picture is that moves. */
export const MOVING_PICTURE_SIZE = moderateScale(62);
