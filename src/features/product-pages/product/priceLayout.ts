import type { ProductResponse } from '@/api/packages/fetchProduct';

export type PackagePriceVariant =
  'surgery' | 'deposit' | 'qr_prompt' | 'cash_and_online' | 'cash' | 'discounted' | 'original';

type Attributes = Pick<ProductResponse['data']['attributes'], 'isSurgery' | 'price' | 'call_to_actions'>;

/** How a package's price is shown. The first rule that matches wins. */
export const priceLayoutOf = ({
  isSurgery,
  price,
  call_to_actions: { primary, secondary },
}: Attributes): PackagePriceVariant => {
  const cash = price.cash_price_with_rebate;
  if (isSurgery) return 'surgery';
  if (price.deposit_fee !== undefined) return 'deposit';
  if (secondary.action_type === 'qr_prompt_pay' && cash) return 'qr_prompt';
  if (cash && primary.add_to_cart && secondary.chat) return 'cash_and_online';
  if (cash && primary.chat) return 'cash';
  return price.price_with_rebate ? 'discounted' : 'original';
};
