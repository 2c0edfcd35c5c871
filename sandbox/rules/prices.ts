import type { PackagePrice } from './unitPrice';

/** By how many percent `now` is below `before`. */
export const percentOff = (before: number, now: number | undefined) =>
  now === undefined || before <= 0 ? 0 : Math.max(0, Math.round((1 - now / before) * 100));

/** The least that a package can be had for, whatever way it is paid. */
export const lowestPrice = ({ price, priceWithRebate, cashPriceWithRebate }: PackagePrice) =>
  Math.min(price, priceWithRebate ?? price, cashPriceWithRebate ?? price);
