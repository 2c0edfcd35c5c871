/*
 * Answers the cart requests. A handler that edits finds the cart by its slug and sender, changes
 * its lines in place and answers with a cart recalculated from them, so no totals have to be kept
 * up to date. Selecting and counting are separate: the same request changes the selection if it
 * has a selected value, and the number of units if it has none. A refusal is thrown as an error,
 * which skips the remaining steps.
 */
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
import { cartResponse } from './cards/cartResponse';
import type { Handlers, MarketplaceCall } from './handlers';
import { requirePackage } from './product/requirePackage';
import { requireUser } from './userOf';

type Sender = Pick<MarketplaceCall, 'world' | 'user' | 'deviceId' | 'view'>;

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
  // updatePackageOptionsOrBranchCart removes the entry of a package when add-ons are chosen for it
  // again. Once the list is empty, getCart answers again.
  if (lostAddons.length > 0) throw new ApiError(422, 'reselect addons');
};

/**
 * The lookup takes the slug together with the user and the device. Requests that carry the device
 * id in their body have to copy it into the sender first, as deleteCart and updateCart do.
 */
export const requireCart = ({ world, user, deviceId }: Sender, slug: string) => {
  const cart = findCart(world, slug, user, deviceId);
  if (!cart) throw new ApiError(422, 'This cart is closed.');
  return cart;
};

/**
 * For requests that change which items are in the cart or selected. A cart owned by a link is
 * refused here, but its branch and add-ons can still be chosen, because that handler uses
 * requireCart.
 */
const changeableCart = (sender: Sender, slug: string) => {
  const cart = requireCart(sender, slug);
  if (cart.owner === 'link') throw new ApiError(422, sender.view.text(FIXED));
  return cart;
};

/**
 * Needed only where units are added. Changing the selection of a line that is already in the cart
 * doesn't check whether the package is still visible.
 */
const buyablePackage = ({ world, view }: Sender, id: number) => {
  const pkg = requirePackage(world, id);
  if (!pkg.isVisible) throw new ApiError(422, view.text(SOLD_OUT));
  return pkg;
};

const requireLine = (cart: Cart, packageId: number) =>
  requireFound(
    cart.lines.find((line) => line.packageId === packageId),
    'Package',
  );

/** The answer to a changed cart contains only its items. The app has to fetch the cart for coupons and installments. */
const editedCart = (call: Pick<MarketplaceCall, 'world' | 'user' | 'view'>, cart: Cart) => {
  const { data } = cartResponse(call, cart);
  const { has_installment, left_to_installment, suggested_coupon, most_profitable_coupon, ...attributes } =
    data.attributes;
  return { data: { ...data, attributes } };
};

export const cartHandlers: Handlers = {
  /** The first request after an order is refused, unless the cart has changed since. */
  getCart: (call) => {
    const cart = requireCart(call, call.params.id);
    checkAddons(cart);
    const answer = cartResponse(call, cart);
    const text = JSON.stringify(answer);
    const isHidden = cart.isOrdered && text === cart.lastAnswer;
    // Both fields are stored before the refusal is thrown; otherwise isOrdered would stay set and
    // the same request would be refused again and again. The comparison above has to come first,
    // as this line overwrites the previous answer.
    Object.assign(cart, { isOrdered: false, lastAnswer: text });
    if (isHidden) throw new ApiError(409, 'This cart is being paid for.');
    return answer;
  },

  createCart: (call) => {
    const { world, user, body } = call;
    // The packages are checked before the cart is added, so a refused package doesn't leave an
    // empty cart behind. An id that occurs twice is added twice below.
    const packages = (body?.package_ids ?? []).map((id) => buyablePackage(call, id));
    const deviceId = body?.device_id;
    if (!user && !deviceId) throw new ApiError(422, 'A guest’s cart needs a device_id');
    const cart = addCart(world, user ? { userId: user.id } : { deviceId: deviceId ?? '' });
    for (const { id } of packages) addUnit(cart, id);
    return editedCart(call, cart);
  },

  deleteCart: (call) => {
    const { carts } = call.world;
    // indexOf needs the very object that is in the list. If findCart returned a copy, the index
    // would be -1 and splice would remove the last cart instead.
    carts.splice(carts.indexOf(changeableCart({ ...call, deviceId: call.body?.device_id }, call.params.id)), 1);
    return { status: 'ok' };
  },

  updatePackageCart: (call) => {
    const cart = changeableCart(call, call.params.id);
    const packageId = Number(call.params.package_id);
    // Without selected this adds to the line; with true or false it only changes the selection and
    // needs an existing line.
    if (call.queries.selected === undefined) addUnit(cart, buyablePackage(call, packageId).id);
    else requireLine(cart, packageId).isSelected = call.queries.selected;
    return editedCart(call, cart);
  },

  deletePackageCart: (call) => {
    const cart = changeableCart(call, call.params.id);
    const line = requireLine(cart, Number(call.params.package_id));
    if (call.queries.selected === undefined) removeUnit(cart, line);
    else line.isSelected = call.queries.selected;
    return editedCart(call, cart);
  },

  updateBrandCart: (call) => {
    const cart = changeableCart(call, call.params.id);
    // A cart line knows only its package id, so the priced lines supply the brand. The change
    // reaches the cart only because line is the cart's own object. Without a selected value the
    // lines become selected.
    for (const { line, pkg } of pricedLines(call.world, cart)) {
      if (pkg.brandId === Number(call.params.brand_id)) line.isSelected = call.queries.selected ?? true;
    }
    return editedCart(call, cart);
  },

  /** Add-ons that are no longer offered are ignored. */
  updatePackageOptionsOrBranchCart: (call) => {
    const { params, queries, body, world } = call;
    const cart = requireCart(call, params.id);
    const line = requireLine(cart, Number(params.package_id));
    const pkg = requirePackage(world, line.packageId);
    if (queries.location_id !== undefined) {
      line.branchId = requireFound(
        pkg.branchIds.find((id) => id === queries.location_id),
        'Branch',
      );
    }
    if (body?.selected_package_addon_ids) {
      const wanted = Object.values(body.selected_package_addon_ids).flat();
      // Filtering the offered add-ons, not the wanted ones, keeps the package's order and drops
      // unknown ids: offered 1, 2, 3 and wanted 3, 9, 1 gives 1, 3.
      line.addonIds = addonsOf(pkg)
        .map(({ id }) => id)
        .filter((id) => wanted.includes(id));
      // Even an empty choice counts as choosing again, so the entry goes away in that case too.
      cart.lostAddons = cart.lostAddons.filter(({ packageId }) => packageId !== line.packageId);
    }
    return editedCart(call, cart);
  },

  getCurrentCart: (call) =>
    cartResponse(call, requireFound(findOpenCart(call.world, requireUser(call.user), undefined), 'Cart')),

  updateCart: (call) => {
    const { world, body } = call;
    const member = getOrCreateCart(world, requireUser(call.user));
    const guest = requireCart({ ...call, deviceId: body.device_id }, body.cart_url);
    // The slug can already lead to the member's own cart, which must not be merged into itself.
    if (guest !== member) mergeCarts(world, guest, member);
    return editedCart(call, member);
  },

  // Counts units, not lines, and includes unselected ones: lines with counts 2 and 1 give 3.
  getCartQuantity: (call) => ({
    quantity: requireCart(call, call.params.url).lines.reduce((sum, { count }) => sum + count, 0),
  }),
};
