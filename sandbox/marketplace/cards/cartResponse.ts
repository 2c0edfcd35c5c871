/*
 * Answers with a cart whose figures are all worked out on the spot. The lines are priced once, and
 * that one list feeds the coupon check, the totals and the brand groups, so the sums and the cards
 * describe the same state. Each line becomes the usual package card with the line's own count,
 * branch and add-ons laid over it.
 */
import type { CartResponse } from '@/api/cart/schemas';
import type { WithNulls } from '../../http/WithNulls';
import { cartTotals } from '../../rules/cartTotals';
import { leftToInstallments } from '../../rules/installments';
import { type Cart, type CartPricedLine, pricedLines } from '../../world/carts';
import { brandOf } from '../../world/catalogue/lookup';
import { appliedDiscount, judgeCoupons, suggestionOf } from '../../world/coupons';
import type { MarketplaceCall } from '../handlers';
import type { View } from '../view';
import { branchName } from './branchCard';
import { packageCard } from './packageCards';

const lineCard = (view: View, { line, pkg, addons, unit }: CartPricedLine) => {
  const card = packageCard(view, pkg);
  const branch = view.world.catalogue.branches.find(({ id }) => id === line.branchId);
  // Each add-on group gets an entry, with an empty array if nothing in it is chosen. The ids
  // follow the order of the group, not the order stored on the line.
  const chosen = pkg.addonGroups.map(({ id, addons: offered }) => [
    String(id),
    offered.filter((addon) => line.addonIds.includes(addon.id)).map((addon) => addon.id),
  ]);
  // The extra is what the unit costs by card beyond the package's own current price. With price
  // 1500, priceWithRebate 1000 and unit.card 1200 it is 200, so the card shows 1700 and 1200 and
  // the discount stays 500. Deposit packages keep their listed prices.
  const extra = pkg.depositFee === undefined ? unit.card - (pkg.priceWithRebate ?? pkg.price) : 0;
  return {
    ...card,
    attributes: {
      ...card.attributes,
      price: pkg.price + extra,
      price_with_rebate: pkg.priceWithRebate === undefined ? null : pkg.priceWithRebate + extra,
      count: line.count,
      selected: line.isSelected,
      selected_location: branch && {
        id: branch.id,
        name: branchName(view, branch),
        distance: view.knownDistanceTo(branch),
      },
      selected_package_addons: addons.map(({ name }) => view.text(name)).join(', ') || null,
      selected_package_addon_ids: pkg.addonGroups.length > 0 ? Object.fromEntries(chosen) : null,
    },
  };
};

const groupByBrand = (view: View, lines: CartPricedLine[]) => {
  // The Set compares objects, so brandOf has to return the same object for the same brand, or a
  // group would repeat. Groups follow the first appearance of each brand in the cart.
  const brands = new Set(lines.map(({ pkg }) => brandOf(view.world, pkg)));
  return [...brands].map(({ id, name }) => ({
    id: String(id),
    name: view.text(name),
    packages: lines.filter(({ pkg }) => pkg.brandId === id).map((line) => lineCard(view, line)),
  }));
};

/** The cart, recalculated from its lines, the current prices and the user's coupons. */
export const cartResponse = (
  { world, user, view }: Pick<MarketplaceCall, 'world' | 'user' | 'view'>,
  cart: Cart,
): WithNulls<CartResponse> => {
  const lines = pricedLines(world, cart);
  const judged = judgeCoupons(world, user, cart, lines);
  const totals = cartTotals(lines, appliedDiscount(judged));
  const suggestion = suggestionOf(judged, world.clock.now());
  // One selected deposit package turns off installments for the whole cart. An unselected one has
  // no effect.
  const hasDeposit = lines.some(({ pkg, selected }) => selected && pkg.depositFee !== undefined);
  return {
    data: {
      id: String(cart.id),
      type: 'cart',
      attributes: {
        slug: cart.slug,
        temporary: cart.owner === 'link',
        brands: groupByBrand(view, lines),
        selected_price: totals.price,
        selected_discount: totals.price - totals.discountedPrice,
        selected_discounted_price: totals.discountedPrice,
        selected_qr_price: totals.qrPrice ?? null,
        has_installment: totals.discountedPrice > 0 && !hasDeposit,
        left_to_installment: leftToInstallments(totals.discountedPrice),
        suggested_coupon: suggestion,
        most_profitable_coupon: {
          discount: suggestion.discount ?? suggestion.potential_discount ?? null,
          coupon_applied: suggestion.coupon_applied,
        },
      },
    },
  };
};
