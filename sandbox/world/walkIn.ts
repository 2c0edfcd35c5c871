import type { User } from './accounts';
import { walkInDiscount } from './coupons';
import type { World } from './world';

/** What a person pays at a branch through the app. */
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

/** Several bills may be written for one step of a treatment, or for the rest of a deposit. */
export const isSameBill = (one: Bill | null, other: Bill | null) => {
  if (!one || !other) return false;
  const { id, orderItemId, stepId } = one;
  return orderItemId ? orderItemId === other.orderItemId && stepId === other.stepId : id !== 0 && id === other.id;
};

/** A visit asked for with a walk-in coupon, or the word that there is none yet. */
type VisitRequest = { userId: number; couponId: number; isDeclined: boolean; details: object };

export const createWalkIn = () => ({
  bills: [] as Bill[],
  visits: [] as VisitRequest[],
  pharmacyReports: [] as string[],
});

/** A bill's sums now; the price of a journey's step is agreed, so no coupon lowers it. */
export const priceBill = (world: World, user: User, { branchId, consumption, stepId }: Bill) => {
  const discount = stepId === null ? walkInDiscount(world, user, branchId, consumption) : 0;
  return { discount, finalPrice: consumption - discount };
};
