import { moderateScale } from '@/elements/scaling';

/** The heights of the filter bars. The dropdown starts below them. */
export const PRODUCTS_FILTERS_LIST_HEIGHT = moderateScale(48, 1);
export const PRODUCTS_FILTERS_LIST_SECONDARY_HEIGHT = moderateScale(36, 1);
export const PRODUCTS_FILTERS_MAP_HEIGHT = moderateScale(48, 1);

/** The heights of the gradient at the top of a map, behind the filter bar. */
export const PRODUCTS_FILTERS_MAP_GRADIENT_HEIGHT = moderateScale(58, 1);
export const BRANCHES_FILTERS_MAP_GRADIENT_HEIGHT = moderateScale(38, 1);
