import { cartTotals } from '../rules/cartTotals';
import { leftToInstallments } from '../rules/installments';
import {
  addCart,
  addUnit,
  type Cart,
  type CartPricedLine,
  currentCart,
  findCart,
  mergeCarts,
  pricedLines,
  removeUnit,
} from '../world/carts';
import { brandOf } from '../world/catalogue/lookup';
import { appliedDiscount, judgeCoupons, suggestionOf } from '../world/coupons';
import { text } from '../world/LocalText';
import { ApiError, found } from './ApiError';
import type { Answers, Asked } from './answers';
import { branchName } from './cards/branchCard';
import { packageCard, packagePicture } from './cards/packageCards';
import { packageBy } from './packages';
import { signedIn } from './userOf';
import type { View } from './view';

type Asker = Pick<Asked, 'world' | 'user' | 'deviceId' | 'view'>;

const FIXED = text(
  'The items of this offer can’t be changed.',
  'ไม่สามารถเปลี่ยนรายการในข้อเสนอนี้ได้',
  'Isi penawaran ini tidak dapat diubah.',
);

const SOLD_OUT = text(
  'This package is not for sale at the moment.',
  'แพ็กเกจนี้ยังไม่เปิดขายในขณะนี้',
  'Paket ini sedang tidak dijual.',
);

/** Fixed words: the app opens its add-on step at them. */
export const checkAddons = ({ lostAddons }: Cart) => {
  if (lostAddons.length > 0) throw new ApiError(422, 'reselect addons');
};

export const cartBy = ({ world, user, deviceId }: Asker, slug: string) =>
  found(findCart(world, slug, user, deviceId), 'Cart');

const changeableCart = (asker: Asker, slug: string) => {
  const cart = cartBy(asker, slug);
  if (cart.owner === 'link') throw new ApiError(422, asker.view.text(FIXED));
  return cart;
};

const buyablePackage = ({ world, view }: Asker, id: number) => {
  const sold = packageBy(world, id);
  if (!sold.isVisible) throw new ApiError(422, view.text(SOLD_OUT));
  return sold;
};

const lineBy = (cart: Cart, packageId: number) =>
  found(
    cart.lines.find((line) => line.packageId === packageId),
    'Package',
  );

const lineCard = (view: View, { line, sold, addons, unit }: CartPricedLine) => {
  const card = packageCard(view, sold);
  const branch = view.world.catalogue.branches.find(({ id }) => id === line.branchId);
  const chosen = sold.addonGroups.map(({ id, addons: offered }) => [
    String(id),
    offered.filter((addon) => line.addonIds.includes(addon.id)).map((addon) => addon.id),
  ]);
  const extra = sold.depositFee === undefined ? unit.card - (sold.priceWithRebate ?? sold.price) : 0;
  return {
    ...card,
    attributes: {
      ...card.attributes,
      price: sold.price + extra,
      price_with_rebate: sold.priceWithRebate === undefined ? null : sold.priceWithRebate + extra,
      count: line.count,
      selected: line.isSelected,
      selected_location: branch && { id: branch.id, name: branchName(view, branch), distance: view.distanceTo(branch) },
      selected_package_addons: addons.map(({ name }) => view.text(name)).join(', ') || null,
      selected_package_addon_ids: sold.addonGroups.length > 0 ? Object.fromEntries(chosen) : null,
    },
  };
};

const groupByBrand = (view: View, lines: CartPricedLine[]) => {
  const brands = new Set(lines.map(({ sold }) => brandOf(view.world, sold)));
  return [...brands].map(({ id, name }) => ({
    id: String(id),
    name: view.text(name),
    packages: lines.filter(({ sold }) => sold.brandId === id).map((line) => lineCard(view, line)),
  }));
};

/** The whole cart, worked out anew from its lines, today's prices and the person's coupons. */
const cartResponse = ({ world, user, view }: Asker, cart: Cart) => {
  const lines = pricedLines(world, cart);
  const judged = judgeCoupons(world, user, cart, lines);
  const totals = cartTotals(lines, appliedDiscount(judged));
  const suggestion = suggestionOf(judged, world.clock.now());
  const hasDeposit = lines.some(({ sold, selected }) => selected && sold.depositFee !== undefined);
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

export const cartAnswers: Answers = {
  getCart: (asked) => {
    const cart = cartBy(asked, asked.params.id);
    checkAddons(cart);
    return cartResponse(asked, cart);
  },

  createCart: (asked) => {
    const { world, user, body } = asked;
    const packages = (body?.package_ids ?? []).map((id) => buyablePackage(asked, id));
    const deviceId = body?.device_id;
    if (!user && !deviceId) throw new ApiError(422, 'A guest’s cart needs a device_id');
    const cart = user ? currentCart(world, user) : addCart(world, { deviceId: deviceId ?? '' });
    for (const { id } of packages) addUnit(cart, id);
    return cartResponse(asked, cart);
  },

  deleteCart: (asked) => {
    const { carts } = asked.world;
    carts.splice(carts.indexOf(changeableCart({ ...asked, deviceId: asked.body?.device_id }, asked.params.id)), 1);
    return { status: 'ok' };
  },

  updatePackageCart: (asked) => {
    const cart = changeableCart(asked, asked.params.id);
    const packageId = Number(asked.params.package_id);
    if (asked.queries.selected === undefined) addUnit(cart, buyablePackage(asked, packageId).id);
    else lineBy(cart, packageId).isSelected = asked.queries.selected;
    return cartResponse(asked, cart);
  },

  deletePackageCart: (asked) => {
    const cart = changeableCart(asked, asked.params.id);
    const line = lineBy(cart, Number(asked.params.package_id));
    if (asked.queries.selected === undefined) removeUnit(cart, line);
    else line.isSelected = asked.queries.selected;
    return cartResponse(asked, cart);
  },

  updateBrandCart: (asked) => {
    const cart = changeableCart(asked, asked.params.id);
    for (const { line, sold } of pricedLines(asked.world, cart)) {
      if (sold.brandId === Number(asked.params.brand_id)) line.isSelected = asked.queries.selected ?? true;
    }
    return cartResponse(asked, cart);
  },

  /** Add-ons that are no longer offered may still be sent; they are left out. */
  updatePackageOptionsOrBranchCart: (asked) => {
    const { params, queries, body, world } = asked;
    const cart = cartBy(asked, params.id);
    const line = lineBy(cart, Number(params.package_id));
    const sold = packageBy(world, line.packageId);
    if (queries.location_id !== undefined) {
      line.branchId = found(
        sold.branchIds.find((id) => id === queries.location_id),
        'Branch',
      );
    }
    if (body?.selected_package_addon_ids) {
      const wanted = Object.values(body.selected_package_addon_ids).flat();
      line.addonIds = sold.addonGroups
        .flatMap(({ addons }) => addons.map(({ id }) => id))
        .filter((id) => wanted.includes(id));
      cart.lostAddons = cart.lostAddons.filter(({ packageId }) => packageId !== line.packageId);
    }
    return cartResponse(asked, cart);
  },

  getCurrentCart: (asked) => {
    const cart = currentCart(asked.world, signedIn(asked.user));
    return cartResponse(asked, cart);
  },

  updateCart: (asked) => {
    const { world, body } = asked;
    const member = currentCart(world, signedIn(asked.user));
    const guest = cartBy({ ...asked, deviceId: body.device_id }, body.cart_url);
    if (guest !== member) mergeCarts(world, guest, member);
    return cartResponse(asked, member);
  },

  getCartQuantity: (asked) => ({
    quantity: cartBy(asked, asked.params.url).lines.reduce((sum, { count }) => sum + count, 0),
  }),

  getRemovedProductOptions: (asked) => {
    const { world, view, params } = asked;
    return {
      data: cartBy(asked, params.cart_url).lostAddons.map(({ packageId, addons }) => {
        const sold = packageBy(world, packageId);
        const line = cartBy(asked, params.cart_url).lines.find((kept) => kept.packageId === packageId);
        const kept = sold.addonGroups.map((group) => [
          String(group.id),
          group.addons.map(({ id }) => id).filter((id) => line?.addonIds.includes(id)),
        ]);
        return {
          id: String(packageId),
          type: 'removed_package_addon',
          attributes: {
            title: view.text(sold.name),
            image: packagePicture(view, sold) ?? view.picture(`logo/${sold.brandId}`),
            removed_package_addon_names: addons.map(({ name }) => view.text(name)),
            selected_package_addon_ids: Object.fromEntries(kept),
            reselect_required: line !== undefined,
          },
        };
      }),
    };
  },

  deleteRemovedProductOptions: (asked) => {
    const cart = cartBy(asked, asked.params.cart_url);
    cart.lostAddons = cart.lostAddons.filter(({ packageId }) => packageId !== asked.params.package_id);
    return { success: true };
  },
};
