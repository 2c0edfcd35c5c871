import { parsePreferredTime } from '../world/bangkok';
import { newSlug } from '../world/carts';
import { sortByDistance } from '../world/catalogue/lookup';
import { isActive, walletAt, walletOf } from '../world/coupons';
import { text } from '../world/LocalText';
import { findItem, orderBill, ordersOf } from '../world/orders';
import { type Bill, priceBill } from '../world/walkIn';
import type { World } from '../world/world';
import { ApiError, requireFound } from './ApiError';
import { requireBranch } from './branches';
import { branchCard } from './cards/branchCard';
import type { Handlers, MarketplaceCall } from './handlers';
import { newOrderAnswer } from './orders';
import { pageOf } from './paging';
import { branchMatches } from './search';
import { requireUser } from './userOf';
import type { View } from './view';

const MOST = 500_000;

const TOO_MUCH = text(
  'Bills above 500,000 baht are paid at the branch.',
  'ยอดเกิน 500,000 บาท กรุณาชำระที่สาขา',
  'Tagihan di atas 500.000 baht dibayar di cabang.',
);
const NOTHING_TO_PAY = text(
  'Please enter the amount on your bill.',
  'กรุณาระบุยอดเงินตามบิล',
  'Masukkan jumlah pada tagihan Anda.',
);
const CLOSED = text('This payment is closed.', 'รายการชำระเงินนี้ปิดแล้ว', 'Pembayaran ini sudah ditutup.');
const NO_COUPON = text(
  'This coupon is not in your wallet or can’t be used here.',
  'ไม่พบคูปองนี้ในกระเป๋าของคุณ หรือใช้ที่สาขานี้ไม่ได้',
  'Kupon ini tidak ada di dompet Anda atau tidak berlaku di sini.',
);
const BAD_DATE = text(
  'Please choose two different days that are still to come.',
  'กรุณาเลือกวันที่ต่างกัน 2 วันที่ยังไม่ผ่านไป',
  'Pilih dua hari berbeda yang belum lewat.',
);

const itemById = ({ orders }: World, id: number | undefined) =>
  orders.flatMap(({ items }) => items).find((item) => item.id === id);

type BranchQueries = { brand_id?: number; order_item_id?: number; location_id?: number };

/** Branches where a bill can be paid, the nearest first. */
const branchesFor = ({ world, distanceTo }: View, { brand_id, order_item_id, location_id }: BranchQueries) => {
  const brandId = itemById(world, order_item_id)?.pkg.brandId ?? brand_id;
  const branches = world.catalogue.branches.filter(
    (branch) => (!brandId || branch.brandId === brandId) && (!location_id || branch.id === location_id),
  );
  return sortByDistance(branches, distanceTo);
};

const checkAmount = (consumption: number, view: View) => {
  if (consumption > MOST) throw new ApiError(422, view.text(TOO_MUCH));
  if (consumption < 0) throw new ApiError(422, view.text(NOTHING_TO_PAY));
};

const requireBill = ({ world, user }: Pick<MarketplaceCall, 'world' | 'user'>, id: number) => {
  const owner = requireUser(user);
  const bill = requireFound(
    world.walkIn.bills.find((one) => one.id === id && one.userId === owner.id),
    'Payment',
  );
  return { owner, bill };
};

/** The answer to a changed bill. The app has to fetch the bill for its price. */
const changed = ({ id }: Bill) => ({ data: { id: String(id), attributes: {} } });

/** A bill whose payment has failed can be neither changed nor paid. */
const checkOpen = ({ world, view }: Pick<MarketplaceCall, 'world' | 'view'>, bill: Bill) => {
  const isClosed = ordersOf(world, bill).some((order) => order.bill?.id === bill.id && order.status === 'failed');
  if (isClosed) throw new ApiError(422, view.text(CLOSED));
};

/** The user's walk-in coupon. It is refused if they haven't collected it, or if it isn't valid at the branch. */
const usableCoupon = (
  { world, user, view, now }: Pick<MarketplaceCall, 'world' | 'user' | 'view' | 'now'>,
  couponId: number | undefined,
  locationId?: number,
) => {
  const owner = requireUser(user);
  const branch = world.catalogue.branches.find(({ id }) => id === locationId);
  const wallet = branch ? walletAt(world, owner, branch) : walletOf(world, owner, true);
  const coupon = wallet.find(({ id }) => id === couponId);
  if (!coupon || !owner.coupons.has(coupon.id) || !isActive(coupon, now)) throw new ApiError(422, view.text(NO_COUPON));
  return { owner, coupon };
};

export const walkInHandlers: Handlers = {
  getOfflinePaymentNearestLocation: ({ queries, user, view }) => {
    requireUser(user);
    const [nearest] = branchesFor(view, queries);
    return { data: branchCard(view, requireFound(nearest, 'Branch')) };
  },

  getOfflinePaymentLocations: ({ queries, user, world, view }) => {
    requireUser(user);
    const { q = '', page, brand_id, order_item_id } = queries;
    const branches = branchesFor(view, { brand_id, order_item_id }).filter((branch) => branchMatches(world, branch, q));
    const { items, next_page } = pageOf(branches, page);
    return { data: items.map((branch) => branchCard(view, branch)), meta: { next_page } };
  },

  createOfflinePayment: ({ queries, user, world, view }) => {
    const owner = requireUser(user);
    const { consumption, location_id, associated_order_item_id, order_item_step_id = null } = queries;
    checkAmount(consumption, view);
    const item = itemById(world, associated_order_item_id);
    if (associated_order_item_id !== undefined) requireFound(item && findItem(world, owner, item.slug), 'Order item');
    const bill: Bill = {
      id: 8101 + world.walkIn.bills.length,
      slug: newSlug(),
      userId: owner.id,
      branchId: requireBranch(world, location_id).id,
      consumption,
      orderItemId: item?.id ?? null,
      stepId: order_item_step_id,
      receipt: null,
    };
    world.walkIn.bills.push(bill);
    return changed(bill);
  },

  updateOfflinePayment: (call) => {
    const { params, queries, body, world, view } = call;
    const { bill } = requireBill(call, params.id);
    checkOpen(call, bill);
    if (queries.consumption !== undefined) {
      checkAmount(queries.consumption, view);
      bill.consumption = queries.consumption;
    }
    if (queries.location_id !== undefined) bill.branchId = requireBranch(world, queries.location_id).id;
    const receipt = body?.receipt;
    if (receipt) bill.receipt = { name: receipt.name, type: receipt.type, size: receipt.size };
    return changed(bill);
  },

  getOfflinePayment: (call) => {
    const { owner, bill } = requireBill(call, call.params.id);
    const { discount, finalPrice } = priceBill(call.world, owner, bill);
    const { id, slug, consumption } = bill;
    return {
      data: { id: String(id), attributes: { slug, consumption, coupon_discount: discount, final_price: finalPrice } },
    };
  },

  createOfflinePaymentOrder: (call) => {
    const { world, view, params } = call;
    const { owner, bill } = requireBill(call, params.id);
    const paid = ordersOf(world, bill).find(({ status }) => status === 'complete');
    if (paid) return newOrderAnswer(view, paid);
    checkOpen(call, bill);
    const { discount, finalPrice } = priceBill(world, owner, bill);
    if (bill.consumption === 0) throw new ApiError(422, view.text(NOTHING_TO_PAY));
    const used =
      discount > 0 ? world.catalogue.coupons.find(({ id }) => id === owner.walkInCoupon?.couponId) : undefined;
    const coupon = used ? { id: used.id, name: used.name, discount } : null;
    return newOrderAnswer(view, orderBill(world, owner, bill, { amount: finalPrice, coupon }));
  },

  getOfflineReservationBranches: (call) => {
    const { coupon } = usableCoupon(call, call.queries.coupon_id);
    const { view, world } = call;
    const branches = world.catalogue.branches.filter(
      ({ brandId, takesWalkInCoupons }) =>
        takesWalkInCoupons && (!coupon.brandIds || coupon.brandIds.includes(brandId)),
    );
    return { data: sortByDistance(branches, view.distanceTo).map((branch) => branchCard(view, branch)) };
  },

  getOfflineReservationValidateCoupon: (call) => {
    usableCoupon(call, call.queries.coupon_id, call.queries.location_id);
  },

  /** The user doesn't want to book an appointment with the coupon yet. */
  createOfflineAppointmentItem: (call) => {
    const { coupon_id, ...details } = call.queries;
    const { owner } = usableCoupon(call, coupon_id, details.location_id);
    call.world.walkIn.appointmentRequests.push({ userId: owner.id, couponId: coupon_id, isDeclined: true, details });
  },

  createOfflineAppointmentItemCreate: (call) => {
    const { coupon_id, ...details } = call.body;
    const { owner } = usableCoupon(call, coupon_id, details.selected_location_id);
    const { primary_date, secondary_date } = details;
    const isBookable = [primary_date, secondary_date].every((date) => parsePreferredTime(date, call.now));
    if (!isBookable || primary_date === secondary_date) {
      throw new ApiError(422, call.view.text(BAD_DATE));
    }
    call.world.walkIn.appointmentRequests.push({ userId: owner.id, couponId: coupon_id, isDeclined: false, details });
  },
};
