export type SellingPoints = {
  /** The package's rank in a top list. */
  topProduct?: number;
  coupon?: string;
  review?: string;
  freebie?: string;
  labels?: { text: string }[];
};

export type Badge =
  | { kind: 'topProduct' | 'topBrand'; position: number }
  | { kind: 'coupon' | 'review' | 'freebie' | 'label'; text: string };

/** A package's selling points, in the order in which they are shown. */
export const listBadges = ({ topProduct, coupon, review, freebie, labels }: SellingPoints): Badge[] => [
  ...(topProduct ? [{ kind: 'topProduct', position: topProduct } as const] : []),
  ...(coupon ? [{ kind: 'coupon', text: coupon } as const] : []),
  ...(review ? [{ kind: 'review', text: review } as const] : []),
  ...(freebie ? [{ kind: 'freebie', text: freebie } as const] : []),
  ...(labels ?? []).filter(({ text }) => text).map(({ text }) => ({ kind: 'label', text }) as const),
];
