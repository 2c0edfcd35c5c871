import type { SelectedPackageAddonIds } from '@/api/cart/schemas';

const flattenIds = (selection: SelectedPackageAddonIds) =>
  [...new Set(Object.values(selection).flat())].sort((a, b) => a - b);

/** Whether the same add-ons are chosen, in any order. */
export const isSameSelection = (one: SelectedPackageAddonIds, other: SelectedPackageAddonIds) =>
  flattenIds(one).join() === flattenIds(other).join();
