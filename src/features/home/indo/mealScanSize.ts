import { moderateScale } from '@/elements/scaling';

/** In a file of its own, as the placeholder needs it before `MealScan` has loaded. */
export const MEAL_SCAN_SIZE = moderateScale(62);
