import { moderateScale } from '@/elements/scaling';

/** The size of the animated picture. In a file of its own, as the placeholder needs it before the picture has loaded. */
export const MOVING_PICTURE_SIZE = moderateScale(62);
