import {
  addCart,
  addonsOf,
  addUnit,
  type Cart,
  findCart,
  findOpenCart,
  getOrCreateCart,
  mergeCarts,
  pricedLines,
  removeUnit,
} from '../world/carts';
import { text } from '../world/LocalText';
import { ApiError, requireFound } from './ApiError';
import type { Answers, MarketplaceCall } from './answers';
import { cartResponse } from './cards/cartCard';
import { requirePackage } from './product/requirePackage';
import { requireUser } from './userOf';

type Asker = Pick<MarketplaceCall, 'world' | 'user' | 'deviceId' | 'view'>;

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

/** The app recognises these words, and opens the step for choosing add-ons. */
export const checkAddons = ({ lostAddons }: Cart) => {
  if (lostAddons.length > 0) throw new ApiError(422, 'reselect addons');
};

export const requireCart = ({ world, user, deviceId }: Asker, slug: string) => {
  const cart = findCart(world, slug, user, deviceId);
  if (!cart) throw new ApiError(422, 'This cart is closed.');
  return cart;
};

const changeableCart = (asker: Asker, slug: string) => {
  const cart = requireCart(asker, slug);
  if (cart.owner === 'link') throw new ApiError(422, asker.view.text(FIXED));
  return cart;
};

const buyablePackage = ({ world, view }: Asker, id: number) => {
  const sold = requirePackage(world, id);
  if (!sold.isVisible) throw new ApiError(422, view.text(SOLD_OUT));
  return sold;
};

const requireLine = (cart: Cart, packageId: number) =>
  requireFound(
    cart.lines.find((line) => line.packageId === packageId),
    'Package',
  );

/** The answer to a changed cart contains only its items. The app has to fetch the cart for coupons and installments. */
const editedCart = (asked: Pick<MarketplaceCall, 'world' | 'user' | 'view'>, cart: Cart) => {
  const { data } = cartResponse(asked, cart);
  const { has_installment, left_to_installment, suggested_coupon, most_profitable_coupon, ...attributes } =
    data.attributes;
  return { data: { ...data, attributes } };
};

export const cartAnswers: Answers = {
  /** The first request after an order is refused, unless the cart has changed since. */
  getCart: (asked) => {
    const cart = requireCart(asked, asked.params.id);
    checkAddons(cart);
    const answer = cartResponse(asked, cart);
    const text = JSON.stringify(answer);
    const isHidden = cart.isOrdered && text === cart.lastAnswer;
    Object.assign(cart, { isOrdered: false, lastAnswer: text });
    if (isHidden) throw new ApiError(409, 'This cart is at the till.');
    return answer;
  },

  createCart: (asked) => {
    const { world, user, body } = asked;
    const packages = (body?.package_ids ?? []).map((id) => buyablePackage(asked, id));
    const deviceId = body?.device_id;
    if (!user && !deviceId) throw new ApiError(422, 'A guest’s cart needs a device_id');
    const cart = addCart(world, user ? { userId: user.id } : { deviceId: deviceId ?? '' });
    for (const { id } of packages) addUnit(cart, id);
    return editedCart(asked, cart);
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
    else requireLine(cart, packageId).isSelected = asked.queries.selected;
    return editedCart(asked, cart);
  },

  deletePackageCart: (asked) => {
    const cart = changeableCart(asked, asked.params.id);
    const line = requireLine(cart, Number(asked.params.package_id));
    if (asked.queries.selected === undefined) removeUnit(cart, line);
    else line.isSelected = asked.queries.selected;
    return editedCart(asked, cart);
  },

  updateBrandCart: (asked) => {
    const cart = changeableCart(asked, asked.params.id);
    for (const { line, sold } of pricedLines(asked.world, cart)) {
      if (sold.brandId === Number(asked.params.brand_id)) line.isSelected = asked.queries.selected ?? true;
    }
    return editedCart(asked, cart);
  },

  /** Add-ons that are no longer offered are ignored. */
  updatePackageOptionsOrBranchCart: (asked) => {
    const { params, queries, body, world } = asked;
    const cart = requireCart(asked, params.id);
    const line = requireLine(cart, Number(params.package_id));
    const sold = requirePackage(world, line.packageId);
    if (queries.location_id !== undefined) {
      line.branchId = requireFound(
        sold.branchIds.find((id) => id === queries.location_id),
        'Branch',
      );
    }
    if (body?.selected_package_addon_ids) {
      const wanted = Object.values(body.selected_package_addon_ids).flat();
      line.addonIds = addonsOf(sold)
        .map(({ id }) => id)
        .filter((id) => wanted.includes(id));
      cart.lostAddons = cart.lostAddons.filter(({ packageId }) => packageId !== line.packageId);
    }
    return editedCart(asked, cart);
  },

  getCurrentCart: (asked) =>
    cartResponse(asked, requireFound(findOpenCart(asked.world, requireUser(asked.user), undefined), 'Cart')),

  updateCart: (asked) => {
    const { world, body } = asked;
    const member = getOrCreateCart(world, requireUser(asked.user));
    const guest = requireCart({ ...asked, deviceId: body.device_id }, body.cart_url);
    if (guest !== member) mergeCarts(world, guest, member);
    return editedCart(asked, member);
  },

  getCartQuantity: (asked) => ({
    quantity: requireCart(asked, asked.params.url).lines.reduce((sum, { count }) => sum + count, 0),
  }),
};
