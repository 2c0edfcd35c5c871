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

export const categoryName = ({ world, text }: View, sold: Package) => text(pageOfTag(world, tagOf(world, sold)).name);

export const compactCard = (view: View, sold: Package): WithNulls<CompactProductsDataSchema> => ({
  id: String(sold.id),
  type: 'package',
  attributes: {
    ...pricesOf(sold),
    rebate: percentOff(sold.price, sold.priceWithRebate),
    name: view.text(sold.name),
    image: packagePicture(view, sold),
    brand_name: view.text(brandOf(view.world, sold).name),
    category: categoryName(view, sold),
    custom_coupon_label: sold.couponLabel && view.text(sold.couponLabel),
    redirect: { type: 'Package', id: sold.id },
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

const couponText = (amount: number) => {
  const baht = amount.toLocaleString('en');
  return text(`${baht} baht off`, `ลด ${baht} บาท`, `diskon ${baht} baht`);
};

export const packageCard = (view: View, sold: Package): WithNulls<ProductsDataSchema> => {
  const { world } = view;
  const brand = brandOf(world, sold);
  const { rating, quote } = ratingOf(world, sold);
  const [nearest] = sortByDistance(branchesOf(world, sold), view.distanceTo);
  const coupon = bestCouponDiscount(world, sold);
  const { campaign, cashPriceWithRebate, priceWithRebate = sold.price } = sold;
  return {
    id: String(sold.id),
    type: 'package',
    attributes: {
      ...compactCard(view, sold).attributes,
      brand_name: view.text(brand.name),
      category: categoryName(view, sold),
      brand_id: brand.id,
      brand_image: view.picture(`logo/${brand.id}`),
      brand_redirect: { type: 'Brand', id: brand.id },
      call_to_actions: {
        primary: { action_type: sold.buying.startsWith('agent') ? 'tavoro_chat' : 'add_to_cart' },
        secondary: { action_type: SECOND_ACTION[sold.buying] },
      },
      coupon: coupon > 0 ? view.text(couponText(coupon)) : null,
      deposit_fee: sold.depositFee ?? null,
      discount_end_date: campaign?.endsAt ? Math.floor(campaign.endsAt.getTime() / 1000) : null,
      remaining_inventory_percentage: campaign?.stockLeft ?? null,
      distance: (nearest && Number(view.knownDistanceTo(nearest))) || undefined,
      full_url: `${view.origin}/packages/${sold.id}`,
      labels: nullIfEmpty(sold.labels.map((label) => ({ text: view.text(label) }))),
      freebie_name: sold.freebie && view.text(sold.freebie),
      qr_payment_discount: sold.buying === 'qr' && cashPriceWithRebate ? priceWithRebate - cashPriceWithRebate : null,
      rating,
      review: quote && view.text(quote),
      top_seller_label: sold.topSeller,
      unit: sold.unit && view.text(sold.unit),
      visual_type: sold.visualType,
      visible: sold.isVisible,
    },
  };
};
