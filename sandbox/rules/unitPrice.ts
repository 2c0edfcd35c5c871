export type PackagePrice = {
  price: number;
  priceWithRebate?: number;
  /** The price in cash. Some packages have it for payments by QR code, for others the user has to ask the shop's agent. */
  cashPriceWithRebate?: number;
  buying: string;
  /** The part that is paid online, if the rest is paid at the branch. 0: the booking is free. */
  depositFee?: number;
};

export type AddonPrice = {
  price?: number;
  promoPrice?: number;
  discountedPrice?: number;
  cashDiscountedPrice?: number;
};

export type UnitPrice = { regular: number; card: number; qr: number };

/** The first discounted price that is set, else the regular one. */
const addonPrice = ({ cashDiscountedPrice, discountedPrice, promoPrice, price = 0 }: AddonPrice) =>
  [cashDiscountedPrice, discountedPrice, promoPrice].find((amount) => amount !== undefined && amount > 0) ?? price;

/** The price to pay now for one unit with its add-ons: before discounts, by card and by QR code. */
export const unitPrice = (bought: PackagePrice, addons: AddonPrice[] = []): UnitPrice => {
  const { price, depositFee, priceWithRebate = price, cashPriceWithRebate = priceWithRebate, buying } = bought;
  if (depositFee !== undefined) return { regular: depositFee || price, card: depositFee, qr: depositFee };
  const extra = addons.reduce((sum, addon) => sum + addonPrice(addon), 0);
  return {
    regular: price + extra,
    card: priceWithRebate + extra,
    qr: (buying === 'qr' ? cashPriceWithRebate : priceWithRebate) + extra,
  };
};
