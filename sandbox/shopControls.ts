/*
 * Lets a test or operator play the parts outside the app: settle an open order, answer for a
 * clinic, pay one step or withdraw an add-on. Handlers find their target in the shared `world` by
 * slug or id, answer not found when that fails, and pass the change to the world's functions. The
 * order list comes first in practice, since it gives the slugs and step ids that the other paths
 * take.
 */
import { notFound, ok } from './http/responses';
import { route } from './http/router';
import type { OrderStatus } from './rules/orderStatus';
import { type ClinicAnswer, setReservation } from './world/appointments';
import { parseBangkokTime } from './world/bangkok';
import { withdrawAddon } from './world/carts';
import { finishOrder, type Order, payBill } from './world/orders';
import type { World } from './world/world';

/** The endpoints below /sandbox/ for the shop. They do what banks, clinics and the shop's staff would do. */

/** `start` is a time in Bangkok, "2026-03-09 13:00". */
export type ReservationUpdate = Omit<ClinicAnswer, 'start'> & { start?: string };

/**
 * `billId` falls back to null because JSON drops undefined keys, so an order without a bill still
 * shows the field.
 */
const listed = ({ slug, status, amount, mode, items, bill }: Order) => ({
  slug,
  status,
  amount,
  mode,
  billId: bill?.id ?? null,
  items: items.map((item) => ({ slug: item.slug, packageId: item.pkg.id, stepIds: item.steps.map(({ id }) => id) })),
});

export type ListedOrder = ReturnType<typeof listed>;

/**
 * An unknown slug leaves `item` undefined whatever the user lookup with 0 gives, so callers must
 * check both.
 */
const findItemAndUser = (world: World, slug: string) => {
  const order = world.orders.find(({ items }) => items.some((item) => item.slug === slug));
  return { item: order?.items.find((item) => item.slug === slug), user: world.accounts.users.get(order?.userId ?? 0) };
};

export const shopControlRoutes = [
  route('GET', '/sandbox/orders', ({ world }) => Response.json(world.orders.map(listed))),
  /** The bank's answer about an open order. */
  route('PUT', '/sandbox/orders/:slug', async ({ world, params, request }) => {
    const order = world.orders.find(({ slug }) => slug === params.slug);
    // This also catches an unknown slug, where `order` is undefined.
    if (order?.status !== 'initiated') return notFound('open order');
    const { status }: { status: OrderStatus } = await request.json();
    finishOrder(world, order, status);
    return ok();
  }),
  /** The clinic's answer about a bought item. */
  route('PUT', '/sandbox/items/:slug/reservation', async ({ world, params, request }) => {
    const { item, user } = findItemAndUser(world, params.slug);
    if (!item || !user) return notFound('order item');
    const { start, ...changes }: ReservationUpdate = await request.json();
    // A missing or empty `start` becomes undefined instead of being parsed.
    const answer = { ...changes, start: start ? parseBangkokTime(start) : undefined };
    return setReservation(item, user, answer, world.clock.now()) ? ok() : notFound('step');
  }),
  /** Pays a step of an item, as if on another phone. */
  route('PUT', '/sandbox/items/:slug/steps/:id/payment', async ({ world, params, request }) => {
    const { item, user } = findItemAndUser(world, params.slug);
    // Ids are compared as text, so "07" does not match step 7.
    const step = item?.steps.find(({ id }) => String(id) === params.id);
    if (!item || !user || !step) return notFound('step');
    const { amount }: { amount: number } = await request.json();
    // The item's own branch wins, then the package's first branch, then 0 if the package lists
    // none.
    const branchId = item.branchId ?? item.pkg.branchIds[0] ?? 0;
    payBill(world, user, { branchId, consumption: amount, orderItemId: item.id, stepId: step.id });
    return ok();
  }),

  route('DELETE', '/sandbox/packages/:id/addons/:addonId', ({ world, params }) =>
    withdrawAddon(world, Number(params.id), Number(params.addonId)) ? ok() : notFound('add-on'),
  ),

  route('GET', '/sandbox/bills', ({ world }) => Response.json(world.walkIn.bills)),
  route('GET', '/sandbox/appointment-requests', ({ world }) => Response.json(world.walkIn.appointmentRequests)),
];
