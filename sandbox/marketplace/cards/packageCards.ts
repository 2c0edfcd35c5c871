/*
 * Turns packages into cards of two sizes. The compact card holds prices, name, picture and
 * category, and the full card spreads it and adds the brand, rating, nearest branch, coupon and
 * buttons. A field added to the compact card therefore reaches the full one too, and fields set
 * later in the full card win.
 */
import type { CompactProductsDataSchema, ProductsDataSchema } from '@/api/catalogue/schemas';
import type { WithNulls } from '../../http/WithNulls';
import { percentOff } from '../../rules/prices';
import { branchesOf, brandOf, pageOfTag, sortByDistance, tagOf } from '../../world/catalogue/lookup';
import { ratingOf } from '../../world/catalogue/ratings';
import type { Package } from '../../world/catalogue/types';
import { text } from '../../world/LocalText';
import { bestCouponDiscount } from '../bestCouponDiscount';
import { nullIfEmpty } from '../paging';
import type { View } from '../view';

export const packagePicture = (view: View, { id, hasPicture }: Package) =>
  hasPicture ? view.picture(`package/${id}`) : null;

/** The prices for all cards and pages. Without a discount the discounted price is `null`. */
export const pricesOf = ({ price, priceWithRebate, cashPriceWithRebate }: Package) => ({
  price,
  price_with_rebate: priceWithRebate ?? null,
  cash_price_with_rebate: cashPriceWithRebate ?? null,
  cash_current_percentage_rebate: percentOff(price, cashPriceWithRebate),
});

/**
 * Goes from the package to its tag and from the tag to its page. The name shown is that of the
 * page, not of the tag.
 */
export const categoryName = ({ world, text }: View, pkg: Package) => text(pageOfTag(world, tagOf(world, pkg)).name);

export const compactCard = (view: View, pkg: Package): WithNulls<CompactProductsDataSchema> => ({
  id: String(pkg.id),
  type: 'package',
  attributes: {
    ...pricesOf(pkg),
    rebate: percentOff(pkg.price, pkg.priceWithRebate),
    name: view.text(pkg.name),
    image: packagePicture(view, pkg),
    brand_name: view.text(brandOf(view.world, pkg).name),
    category: categoryName(view, pkg),
    custom_coupon_label: pkg.couponLabel && view.text(pkg.couponLabel),
    redirect: { type: 'Package', id: pkg.id },
  },
});

/** What the card's second button does. */
const SECOND_ACTION = {
  cart: null,
  qr: 'qr_prompt_pay',
  cart_or_agent: 'tavoro_chat',
  agent: 'tavoro_chat',
  agent_or_qr: 'qr_prompt_pay',
} as const;

/**
 * The number is formatted the English way for all three languages, so 1500 becomes "1,500 baht
 * off" and "diskon 1,500 baht".
 */
const couponText = (amount: number) => {
  const baht = amount.toLocaleString('en');
  return text(`${baht} baht off`, `ลด ${baht} บาท`, `diskon ${baht} baht`);
};

/**
 * The buying mode sets both buttons. With 'cart_or_agent' the first adds to the cart and the
 * second opens the chat; with 'agent_or_qr' the first opens the chat and the second pays by QR. A
 * plain 'cart' has no second action.
 */
export const packageCard = (view: View, pkg: Package): WithNulls<ProductsDataSchema> => {
  const { world } = view;
  const brand = brandOf(world, pkg);
  const { rating, quote } = ratingOf(world, pkg);
  // Only the closest branch is used. A package without branches leaves nearest undefined, and the
  // distance is then undefined too, which JSON leaves out.
  const [nearest] = sortByDistance(branchesOf(world, pkg), view.distanceTo);
  const coupon = bestCouponDiscount(world, pkg);
  // The default makes the plain price stand in for a missing discounted one, so the QR discount is
  // measured from what the buyer would otherwise pay. With price 1000 and a cash price of 950 it
  // is 50; with priceWithRebate 970 it is 20.
  const { campaign, cashPriceWithRebate, priceWithRebate = pkg.price } = pkg;
  return {
    id: String(pkg.id),
    type: 'package',
    attributes: {
      ...compactCard(view, pkg).attributes,
      brand_name: view.text(brand.name),
      category: categoryName(view, pkg),
      brand_id: brand.id,
      brand_image: view.picture(`logo/${brand.id}`),
      brand_redirect: { type: 'Brand', id: brand.id },
      call_to_actions: {
        primary: { action_type: pkg.buying.startsWith('agent') ? 'tavoro_chat' : 'add_to_cart' },
        secondary: { action_type: SECOND_ACTION[pkg.buying] },
      },
      coupon: coupon > 0 ? view.text(couponText(coupon)) : null,
      deposit_fee: pkg.depositFee ?? null,
      discount_end_date: campaign?.endsAt ? Math.floor(campaign.endsAt.getTime() / 1000) : null,
      remaining_inventory_percentage: campaign?.stockLeft ?? null,
      distance: (nearest && Number(view.knownDistanceTo(nearest))) || undefined,
      full_url: `${view.origin}/packages/${pkg.id}`,
      labels: nullIfEmpty(pkg.labels.map((label) => ({ text: view.text(label) }))),
      freebie_name: pkg.freebie && view.text(pkg.freebie),
      qr_payment_discount: pkg.buying === 'qr' && cashPriceWithRebate ? priceWithRebate - cashPriceWithRebate : null,
      rating,
      review: quote && view.text(quote),
      top_seller_label: pkg.topSeller,
      unit: pkg.unit && view.text(pkg.unit),
      visual_type: pkg.visualType,
      visible: pkg.isVisible,
    },
  };
};
