import type { AppointmentStatus } from '../rules/reservationStatus';
import type { User } from './accounts';
import { type Appointment, customerOf } from './appointments';
import { bangkokTime, parseBangkokTime } from './bangkok';
import type { Cart, CartLine } from './carts';
import { finishOrder, type OrderItem, orderCart, payBill } from './orders';
import type { World } from './world';

const DAY = 86_400_000;

/** The past purchases of the demo user, in every possible state. */
export const addPastOrders = (world: World, user: User) => {
  const now = world.clock.now();
  const onDay = (days: number, time: string) =>
    parseBangkokTime(`${bangkokTime(new Date(now.getTime() + days * DAY)).slice(0, 10)} ${time}`) ?? now;

  const buy = (
    daysAgo: number,
    [brandId, treatment]: [number, string],
    more: Partial<CartLine> = {},
    then: Partial<OrderItem> = {},
  ) => {
    const pkg = world.catalogue.packages.find((one) => one.brandId === brandId && one.treatment === treatment);
    if (!pkg) throw new Error(`Brand ${brandId} sells no ${treatment}`);
    const line = { packageId: pkg.id, count: 1, isSelected: true, branchId: null, addonIds: [], ...more };
    const cart: Cart = { id: 0, slug: '', owner: 'link', couponId: null, lostAddons: [], lines: [line] };
    const order = orderCart(world, user, cart, 'regular', onDay(-daysAgo, '12:40'));
    finishOrder(world, order, 'complete');
    for (const item of order.items) Object.assign(item, then);
    return order.items;
  };

  const createAppointment = (branchId: number, status: AppointmentStatus, days: number, time: string): Appointment => ({
    status,
    branchId,
    primary: onDay(days, time),
    secondary: onDay(days + 1, time),
    start: status === 'pending' ? null : onDay(days, time),
    requestedAt: status === 'pending' ? now : onDay(days - 4, time),
    customer: customerOf(user),
  });

  buy(95, [2013, 'fluVaccine']);
  buy(64, [2001, 'scaling'], { branchId: 101 }, { appointment: createAppointment(101, 'redeemed', -55, '11:00') });

  const [braces] = buy(30, [2001, 'bracesMetal'], { branchId: 102 });
  const [firstStep] = braces?.steps ?? [];
  if (firstStep) firstStep.appointment = createAppointment(102, 'redeemed', -12, '15:00');

  payBill(world, user, { branchId: 132, consumption: 1800 }, onDay(-21, '18:25'));

  buy(
    9,
    [2008, 'checkupFull'],
    { branchId: 171, addonIds: [41] },
    { appointment: createAppointment(171, 'confirmed', 3, '8:00') },
  );
  buy(6, [2004, 'hairLegs'], {}, { ending: 'cancelled' });
  buy(4, [2007, 'thaiMassage']);
  buy(2, [2004, 'deepFacial'], { branchId: 131 }, { appointment: createAppointment(131, 'pending', 5, '13:00') });
  buy(1, [2011, 'officeSyndrome']);
};
