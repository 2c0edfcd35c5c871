import type { BranchOwner } from '@/api/branches/useAvailableBranches';

/** The brand or the package that a page lists branches or reviews of. `undefined` if both ids are given, or none. */
export const ownerOf = (brandId: number | undefined, packageId: number | undefined): BranchOwner | undefined => {
  if (brandId && !packageId) return { brand: brandId };
  if (packageId && !brandId) return { package: packageId };
};
