import type { ProductsAttributesSchema } from '@/api/catalogue/schemas';
import { highestRebate, lowestPrice } from '../lowest';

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
