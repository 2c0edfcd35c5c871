/** The light shadow under the shop's cards. */
export const softShadow = (blur: number, offset = 0) =>
  ({ boxShadow: `0px ${offset}px ${blur}px rgba(39, 40, 41, 0.12)` }) as const;
