export type CouponValue = {
  discount: { type: 'value'; amount: number } | { type: 'percentage'; percent: number; max: number };
  minSpending: number;
};

/** The discount of a coupon. It is 0 below the minimum spending, and never more than the price. */
export const couponDiscount = ({ discount, minSpending }: CouponValue, spending: number) => {
  if (spending <= 0 || spending < minSpending) return 0;
  if (discount.type === 'value') return Math.min(discount.amount, spending);
  return Math.min(Math.floor((spending * discount.percent) / 100), discount.max, spending);
};

/** Splits a discount among several prices in proportion, in whole baht. The parts add up to the discount. */
export const shareDiscount = (prices: number[], discount: number) => {
  const total = prices.reduce((sum, price) => sum + price, 0);
  let [priced, shared] = [0, 0];
  return prices.map((price) => {
    priced += price;
    const share = (total === 0 ? 0 : Math.round((discount * priced) / total)) - shared;
    shared += share;
    return share;
  });
};
