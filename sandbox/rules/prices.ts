import type { PackagePrice } from './unitPrice';

/** By how many percent `now` is below `before`. */
export const percentOff = (before: number, now: number | undefined) =>
  now === undefined || before <= 0 ? 0 : Math.max(0, Math.round((1 - now / before) * 100));

/** The lowest price of a package, whatever the payment method. */
export const lowestPrice = ({ price, priceWithRebate, cashPriceWithRebate }: PackagePrice) =>
  Math.min(price, priceWithRebate ?? price, cashPriceWithRebate ?? price);
