export type PackagePrice = {
  price: number;
  priceWithRebate?: number;
  /** The price in cash: by QR code where the package is sold so, else after a talk with the shop's agent. */
  cashPriceWithRebate?: number;
  buying: string;
  /** What is paid online of a package whose rest is paid at the branch; 0 books it for nothing. */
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

/** What one unit costs to pay now: before discounts, by card and by QR code, with its add-ons. */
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
