import { colors } from '@/elements/theme';

const COLORS = new Map([
  ['blue', { start: colors.gradientCategoryTagsPrimaryStart, end: colors.gradientCategoryTagsPrimaryEnd }],
  ['green', { start: colors.gradientCategoryTagsSuccessStart, end: colors.gradientCategoryTagsSuccessEnd }],
  ['red', { start: colors.gradientCategoryTagsDangerStart, end: colors.gradientCategoryTagsDangerEnd }],
]);

const OTHER = { start: colors.gradientCategoryTagsErrorStart, end: colors.gradientCategoryTagsErrorEnd };

/** The gradient of a highlighted tag, by the shop's name for its colour. */
export const tagColors = (color: string | undefined) => COLORS.get(color ?? '') ?? OTHER;
