import { moderateScale } from '@/elements/scaling';

/** Where a listing's dropdown begins is the bottom of its bar. */
export const PRODUCTS_FILTERS_LIST_HEIGHT = moderateScale(48, 1);
export const PRODUCTS_FILTERS_LIST_SECONDARY_HEIGHT = moderateScale(36, 1);
export const PRODUCTS_FILTERS_MAP_HEIGHT = moderateScale(48, 1);

/** What fades at the top of a map, under its bar. */
export const PRODUCTS_FILTERS_MAP_GRADIENT_HEIGHT = moderateScale(58, 1);
export const BRANCHES_FILTERS_MAP_GRADIENT_HEIGHT = moderateScale(38, 1);
