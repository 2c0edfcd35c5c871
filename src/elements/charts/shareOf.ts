/** `part / whole`, limited to 0 to 1. It is 0 if `whole` is 0. */
export const shareOf = (part: number, whole: number) => {
  const share = part / whole;
  return Number.isFinite(share) ? Math.min(Math.max(share, 0), 1) : 0;
};
