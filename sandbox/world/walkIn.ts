import type { User } from './accounts';
import { walkInDiscount } from './coupons';
import type { World } from './world';

/** A bill that a user pays at a branch through the app. */
export type Bill = {
  id: number;
  slug: string;
  userId: number;
  branchId: number;
  consumption: number;
  /** The purchase that this bill belongs to, and the step of its journey. */
  orderItemId: number | null;
  stepId: number | null;
  receipt: { name: string; type: string; size: number } | null;
};

/** Whether two bills are for the same thing. One step of a treatment, or the rest of a deposit, may have several. */
export const isSameBill = (one: Bill | null, other: Bill | null) => {
  if (!one || !other) return false;
  const { id, orderItemId, stepId } = one;
  return orderItemId ? orderItemId === other.orderItemId && stepId === other.stepId : id !== 0 && id === other.id;
};

/** A request for an appointment with a walk-in coupon, or the user's answer that they don't want one yet. */
type AppointmentRequest = { userId: number; couponId: number; isDeclined: boolean; details: object };

export const createWalkIn = () => ({
  bills: [] as Bill[],
  appointmentRequests: [] as AppointmentRequest[],
  pharmacyReports: [] as string[],
});

/** The discount and the price of a bill. The price of a step is fixed, so coupons don't apply to it. */
export const priceBill = (world: World, user: User, { branchId, consumption, stepId }: Bill) => {
  const discount = stepId === null ? walkInDiscount(world, user, branchId, consumption) : 0;
  return { discount, finalPrice: consumption - discount };
};
