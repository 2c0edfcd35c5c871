import type { BranchOwner } from '@/api/branches/useAvailableBranches';

/** Whose branches or reviews a page lists: never of both. */
export const ownerOf = (brandId: number | undefined, packageId: number | undefined): BranchOwner | undefined => {
  if (brandId && !packageId) return { brand: brandId };
  if (packageId && !brandId) return { package: packageId };
};
