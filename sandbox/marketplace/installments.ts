/*
 * Shows how the open cart can be paid in installments, and what each package in it allows. Both
 * handlers start from `presentLines`, which finds the cart, prices its lines and works out the
 * coupon discount.
 */
import { cartTotals, isPayable } from '../rules/cartTotals';
import { INSTALLMENTS_FROM, installmentPlans, leftToInstallments, monthLimit } from '../rules/installments';
import { type CartPricedLine, findOpenCart, pricedLines } from '../world/carts';
import { appliedDiscount, judgeCoupons } from '../world/coupons';
import { requireFound } from './ApiError';
import { packagePicture } from './cards/packageCards';
import type { Handlers, MarketplaceCall } from './handlers';

/**
 * The user may be undefined, in which case the device id is left to find the cart by. The same
 * `lines` go to the coupon check and to the caller, so discount and totals rest on the same
 * prices.
 */
const presentLines = ({ world, user, deviceId }: Pick<MarketplaceCall, 'world' | 'user' | 'deviceId'>) => {
  const cart = requireFound(findOpenCart(world, user, deviceId), 'Cart');
  const lines = pricedLines(world, cart);
  return { lines, discount: appliedDiscount(judgeCoupons(world, user, cart, lines)) };
};

/** The periods that are possible for every package in the cart. */
const sharedLimit = (lines: CartPricedLine[]) =>
  lines
    .filter(isPayable)
    .map(({ unit }) => monthLimit(unit.card))
    .find((limit) => limit !== null) ?? null;

export const installmentHandlers: Handlers = {
  getInstallments: (call) => {
    const { lines, discount } = presentLines(call);
    const { price, discountedPrice } = cartTotals(lines, discount);
    // Measured after the discount, as the plans are, so a coupon can push a cart below the
    // threshold. The hint is sent only while something is missing.
    const left = leftToInstallments(discountedPrice);
    return {
      data: {
        type: 'installments',
        attributes: {
          price,
          price_with_rebate: discountedPrice,
          installments_per_month: installmentPlans(discountedPrice, sharedLimit(lines)),
          ...(left > 0 && { left_to_installment: { left, start_price: INSTALLMENTS_FROM } }),
        },
      },
    };
  },

  // Each package is judged by its own card price, without the coupon, so `steps` can differ from
  // the plans for the cart.
  getInstallmentsPackages: (call) => ({
    data: presentLines(call).lines.map(({ pkg, unit }) => ({
      id: String(pkg.id),
      type: 'package',
      attributes: {
        title: call.view.text(pkg.name),
        price: unit.card,
        steps: monthLimit(unit.card),
        image: packagePicture(call.view, pkg) ?? undefined,
      },
    })),
  }),
};
