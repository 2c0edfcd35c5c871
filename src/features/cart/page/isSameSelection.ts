import type { SelectedPackageAddonIds } from '@/api/cart/schemas';

const idsOf = (selection: SelectedPackageAddonIds) =>
  [...new Set(Object.values(selection).flat())].sort((a, b) => a - b);

/** Whether the same add-ons are chosen, in whatever order they are written. */
export const isSameSelection = (one: SelectedPackageAddonIds, other: SelectedPackageAddonIds) =>
  idsOf(one).join() === idsOf(other).join();
