/*
 * Presents orders at two depths: a summary with its items, and the full record of a single item.
 * Both take their common fields from itemFacts, so price, status and expiry are worked out the
 * same way in each. An item with steps also gets a journey that lists its steps and payments, and
 * the record says whether the rest of a deposit can be paid. Several fields depend on the world's
 * clock, so an unchanged order can give a different answer later.
 */
import type { OrderSummarySchema } from '@/api/orders/schemas';
import type { WithNulls } from '../../http/WithNulls';
import { isStepCompleted } from '../../rules/isStepCompleted';
import { isVisibleYet } from '../../rules/isVisibleYet';
import { reservationStatus } from '../../rules/reservationStatus';
import { bangkokTime } from '../../world/bangkok';
import { branchesOf, brandOf } from '../../world/catalogue/lookup';
import { booksItself, contactsOf } from '../../world/contacts';
import { text } from '../../world/LocalText';
import { type JourneyStep, type Order, type OrderItem, orderOfRest } from '../../world/orders';
import { detailsOf } from '../product/productTexts';
import type { View } from '../view';
import { appointmentCard, branchOf, formatDayAndTime, hoursOf, STATUS_TEXTS } from './appointmentCard';
import { branchCard, branchName } from './branchCard';
import { categoryName, packagePicture } from './packageCards';

const DAY = 86_400_000;

const PAID = text('Paid', 'ชำระแล้ว', 'Dibayar');
const UNPAID = text('Waiting for payment', 'รอชำระเงิน', 'Menunggu pembayaran');
const DEPOSIT = text('Paid online', 'ชำระออนไลน์', 'Dibayar online');

/** The branch of a bill. An online order has none. */
export const orderLocation = (view: View, { bill }: Order) => {
  // Without a bill there is no branch to look up, so the function returns null before it reads any
  // branch field.
  const branch = bill && branchOf(view, bill.branchId);
  if (!branch) return null;
  return {
    id: String(branch.id),
    attributes: {
      name: branchName(view, branch),
      location_photo: view.picture(`branch/${branch.id}`),
      brand_name: view.text(brandOf(view.world, branch).name),
    },
  };
};

/** The branches that the user has to contact for an appointment. Empty if the package is booked in the app. */
const bookableBranches = (view: View, { pkg }: OrderItem) =>
  booksItself(pkg.brandId)
    ? branchesOf(view.world, pkg).map((branch) => {
        // The card's own attributes are spread first, so the contact methods and opening hours
        // replace fields of the same name.
        const card = branchCard(view, branch);
        const contact_methods = contactsOf(branch);
        return { ...card, attributes: { ...card.attributes, contact_methods, opening_hours: hoursOf(view, branch) } };
      })
    : [];

/**
 * Here pkg.depositFee only decides whether deposit_fee is filled; the amount is the price stored
 * on the item. days_left rounds up and stops at 0: 36 hours before expiry it is 2, and an hour
 * after expiry it is 0. An order status other than 'complete' is reported as pending.
 */
const itemFacts = (view: View, order: Order, item: OrderItem) => {
  const { pkg, price, addons, expiresAt, appointment } = item;
  const now = view.world.clock.now();
  const status = reservationStatus(item, now);
  const isPaid = order.status === 'complete';
  return {
    slug: item.slug,
    package_id: pkg.id,
    brand_name: view.text(brandOf(view.world, pkg).name),
    category: categoryName(view, pkg),
    image: packagePicture(view, pkg),
    name: view.text(pkg.name),
    price,
    deposit_fee: pkg.depositFee === undefined ? null : price,
    expire_at: view.date(expiresAt),
    days_left: Math.max(0, Math.ceil((expiresAt.getTime() - now.getTime()) / DAY)),
    selected_package_addons: addons.map((name) => view.text(name)).join(', ') || null,
    complex_package: item.steps.length > 0,
    branches: bookableBranches(view, item),
    status: isPaid ? 'done' : 'pending',
    status_description: view.text(isPaid ? PAID : UNPAID),
    reservation_id: appointment && item.id,
    reservation_status: status,
    reservation_status_description: view.text(STATUS_TEXTS[status]),
  };
};

/** An item as the order list shows it. */
const itemSummary = (view: View, order: Order, item: OrderItem) => ({
  id: String(item.id),
  type: 'order_item',
  attributes: {
    ...itemFacts(view, order, item),
    original_price: item.originalPrice,
    full_url: `${view.origin}/packages/${item.pkg.id}`,
  },
});

/**
 * The amount of a payment goes before the step's own price, while price_type looks only at the
 * step. A step without a price for which 3000 was paid therefore shows 3000 and stays 'at_branch'.
 * The position counts from 1, which the check for same-day booking relies on.
 */
const stepCard = (view: View, { expiresAt }: OrderItem, step: JourneyStep, position: number) => ({
  id: String(step.id),
  type: 'order_item_step',
  attributes: {
    type: step.kind,
    step_type: step.kind,
    position,
    status: isStepCompleted(step) ? 'completed' : 'pending',
    label: view.text(step.label),
    description: step.description && view.text(step.description),
    price_type: step.price === null ? 'at_branch' : 'fixed',
    price: step.payment?.amount ?? step.price,
    // The first visit is only a consultation, which needs no preparation.
    allow_same_day_booking: step.kind === 'appointment' && position === 1,
    expire_at: view.date(expiresAt),
    appointment_optional: false,
    appointment: step.appointment && appointmentCard(view, step.appointment),
    // A payment step has its id before it is paid.
    payment: step.kind === 'payment' ? { id: step.id, slug: step.payment?.slug ?? null } : null,
  },
});

/**
 * Adds the payments made in the steps to the price of the item, which counts as the online
 * deposit. With an item price of 1000, one step paid with 2000 and one unpaid, offline_payments is
 * 2000 and total_paid is 3000. The unpaid step adds 0 to the sum but appears in the breakdown with
 * a null price, as long as no steps were skipped.
 */
const journeyOf = (view: View, item: OrderItem) => {
  const payments = item.steps.filter(({ kind }) => kind === 'payment');
  const paidAtBranch = payments.reduce((sum, { payment }) => sum + (payment?.amount ?? 0), 0);
  // Only an expired or cancelled booking is reported for the journey as a whole. Other statuses
  // become null, and progress is then read from the steps.
  const status = reservationStatus(item, view.world.clock.now());
  return {
    type: 'service_flow',
    booking_status: status === 'expired' || status === 'cancelled' ? status : null,
    skipped_steps: item.hasSkippedSteps,
    total_paid: item.price + paidAtBranch,
    steps: item.steps.map((step, index) => stepCard(view, item, step, index + 1)),
    price_breakdown: [
      { step: 0, label: view.text(DEPOSIT), price: item.price, slug: null },
      // Skipped payments don't have to be made. The price of later ones is set at the branch.
      ...payments
        .filter(({ payment }) => payment || !item.hasSkippedSteps)
        .map(({ id, label, payment }) => ({
          step: id,
          label: view.text(label),
          price: payment?.amount ?? null,
          slug: payment?.slug ?? null,
        })),
    ],
    total_payment: {
      deposit_fee: item.price,
      offline_payments: paidAtBranch,
      total_paid: item.price + paidAtBranch,
    },
  };
};

/** Once the rest has been ordered, the user isn't asked for it during this time. */
const REST_HIDDEN_FOR_MS = 30_000;

/** Whether the user can pay the rest of a deposit package in the app now: only once the clinic has confirmed the appointment. */
const restToPay = ({ world }: View, { id, pkg, steps, appointment, restPayment }: OrderItem) => {
  // If the rest was never ordered, the time falls back to 0, the start of the Unix epoch. With a
  // present-day clock the difference is then far above the limit, so the user is asked.
  const ordered = orderOfRest(world, id)?.createdAt.getTime() ?? 0;
  // The comparison is strict: exactly 30,000 ms after the order the rest is still hidden, and one
  // millisecond later it is asked for.
  const isAsked = world.clock.now().getTime() - ordered > REST_HIDDEN_FOR_MS;
  // A redeemed appointment counts as well, so the rest can still be paid after the visit.
  const isVisited = appointment?.status === 'confirmed' || appointment?.status === 'redeemed';
  // Items with steps are left out because their later payments are steps of the journey.
  return pkg.depositFee !== undefined && steps.length === 0 && restPayment === null && isAsked && isVisited;
};

/** The whole record of an item. */
export const itemDetails = (view: View, order: Order, item: OrderItem) => {
  const { pkg, appointment, steps } = item;
  const facts = itemFacts(view, order, item);
  // The item's own appointment goes first. Otherwise the first step that has one is used, in the
  // order of the steps.
  const visited = appointment ?? steps.find((step) => step.appointment)?.appointment;
  // Falls back from the branch of the appointment to the one stored on the item, then to the first
  // branch of the package. With branchIds 4 and 7, no appointment and no stored branch, the result
  // is 4. The record and its payment info share this value, so they name the same branch.
  const branch_id = visited?.branchId ?? item.branchId ?? pkg.branchIds[0] ?? null;
  return {
    id: String(item.id),
    type: 'order_item',
    attributes: {
      ...facts,
      order_slug: order.slug,
      paid_at: formatDayAndTime(view, order.createdAt),
      details: detailsOf(view, pkg),
      fac_codes: `TV${item.id}`,
      freebie: pkg.freebie && {
        name: view.text(pkg.freebie),
        description: null,
        icon: view.picture(`gift/${pkg.id}`),
      },
      tax_invoice_url: `${view.origin}/documents/orders/${order.slug}`,
      reservation: appointment && appointmentCard(view, appointment),
      complex_journey: steps.length > 0 ? journeyOf(view, item) : null,
      brand_id: pkg.brandId,
      branch_id,
      c2qx_payment_info: { should_pay: restToPay(view, item), brand_id: pkg.brandId, branch_id },
    },
  };
};

/**
 * An order with nothing to pay gets no link, whatever its age. For the others the link also
 * depends on the time since the order was created, so a later request can get a different answer.
 */
const gatewayPage = ({ world, origin }: View, { slug, amount, createdAt }: Order) =>
  amount > 0 && isVisibleYet(createdAt, world.clock.now()) ? `${origin}/gateway/${slug}` : null;

/** What the payment page and the order list show of an order. */
export const orderSummary = (
  view: View,
  order: Order,
): Omit<WithNulls<OrderSummarySchema['attributes']>, 'short_url'> => ({
  slug: order.slug,
  amount: order.amount,
  created_at: bangkokTime(order.createdAt).replaceAll('-', '.'),
  location: orderLocation(view, order),
  order_items: order.items.map((item) => itemSummary(view, order, item)),
  payment_link: gatewayPage(view, order),
  payment_mode: order.mode,
  payment_system: order.mode === 'qr_code' ? 'beam' : 'two_c_two_p',
  status: order.status,
});
