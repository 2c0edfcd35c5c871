import type { BranchOwner } from '@/api/branches/useAvailableBranches';

/** Whose branches or reviews a page lists: never of both. */
export const ownerOf = (brand: number | undefined, sold: number | undefined): BranchOwner | undefined => {
  if (brand && !sold) return { brand };
  if (sold && !brand) return { package: sold };
};
