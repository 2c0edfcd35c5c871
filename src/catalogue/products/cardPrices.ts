import type { ProductsAttributesSchema } from '@/api/catalogue/schemas';

/** Drops missing values, for which the marketplace may also send 0. */
const knownValues = (values: (number | undefined)[]) => values.map(Number).filter((value) => value > 0);

/** The lowest known price, or `undefined` if there is none. */
export const lowestPrice = (...prices: (number | undefined)[]) => {
  const found = knownValues(prices);
  return found.length > 0 ? Math.min(...found) : undefined;
};

export const highestRebate = (...percents: (number | undefined)[]) => {
  const found = knownValues(percents);
  return found.length > 0 ? Math.max(...found) : undefined;
};

export type PackagePrices = Pick<
  ProductsAttributesSchema,
  'price' | 'price_with_rebate' | 'cash_price_with_rebate' | 'cash_current_percentage_rebate' | 'rebate' | 'deposit_fee'
>;

/** The prices on a package's card: the best one, whatever the payment method. */
export const cardPrices = ({
  price,
  price_with_rebate: reduced,
  cash_price_with_rebate: cash,
  cash_current_percentage_rebate: cashPercent,
  rebate,
  deposit_fee,
}: PackagePrices) => ({
  /** 0 is a free deposit. */
  deposit: deposit_fee,
  best: price ? lowestPrice(reduced || price, cash) : undefined,
  /** The list price is shown as the old price. */
  isReduced: Boolean(price && reduced),
  percent: highestRebate(rebate, cashPercent),
});
