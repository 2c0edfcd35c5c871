/** How much of a whole there is, from 0 to 1. Nothing of nothing is 0, and more than all of it is 1. */
export const shareOf = (part: number, whole: number) => {
  const share = part / whole;
  return Number.isFinite(share) ? Math.min(Math.max(share, 0), 1) : 0;
};
