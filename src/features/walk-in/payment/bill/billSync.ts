/**
 * A bill that is kept in step with its form: the person types and chooses faster than the marketplace answers, and must
 * never pay another sum, or at another branch, than the form shows.
 */
export type BillValues = { consumption: number; location_id: number };

export type BillSync = {
  /** What the form says. */
  amount: number;
  branchId?: number;
  /** An amount is being typed: it is not to be sent half. */
  isTyping: boolean;
  /** The marketplace's record, and what it is known to hold. */
  billId?: number;
  confirmed?: BillValues;
  running?: BillValues;
  failed?: 'create' | 'update';
  /** Answers to what was sent before a new bill was begun belong to nobody. */
  round: number;
};

export type BillEvent =
  | { type: 'typing' }
  | { type: 'typed'; amount: number }
  | { type: 'branch'; id: number }
  | { type: 'sent'; values: BillValues }
  | { type: 'confirmed'; round: number; billId: number }
  | { type: 'failed'; round: number }
  | { type: 'restart'; amount: number; branchId?: number };

type Start = { amount: number; branchId?: number; billId?: number };

export const startBill = ({ amount, branchId, billId }: Start): BillSync => ({
  amount,
  branchId,
  billId,
  // A bill that is there already is changed only once the person changes something.
  confirmed: billId && branchId ? { consumption: amount, location_id: branchId } : undefined,
  isTyping: false,
  round: 0,
});

const isSame = (a: BillValues | undefined, b: BillValues) =>
  a?.consumption === b.consumption && a.location_id === b.location_id;

/** What has to be sent next: a new bill, or both values of the one that there is. */
export const nextToSend = ({ amount, branchId, confirmed, running, failed }: BillSync): BillValues | undefined => {
  if (branchId === undefined || running || failed) return undefined;
  const wanted = { consumption: amount, location_id: branchId };
  return isSame(confirmed, wanted) ? undefined : wanted;
};

/** Nothing may be paid yet: the bill doesn't hold what the form shows. Without a branch the form itself says so. */
export const isBillPending = (bill: BillSync) =>
  bill.branchId !== undefined && (bill.isTyping || bill.running !== undefined || nextToSend(bill) !== undefined);

/** A change is worth another try; a bill that could not be created is not. */
const again = ({ failed }: BillSync) => (failed === 'create' ? failed : undefined);

export const changeBill = (bill: BillSync, event: BillEvent): BillSync => {
  switch (event.type) {
    case 'typing':
      return { ...bill, isTyping: true };
    case 'typed':
      return { ...bill, isTyping: false, amount: event.amount, failed: again(bill) };
    case 'branch':
      return { ...bill, branchId: event.id, failed: again(bill) };
    case 'sent':
      return { ...bill, running: event.values };
    case 'confirmed':
      if (event.round !== bill.round) return bill;
      return { ...bill, billId: event.billId, confirmed: bill.running, running: undefined };
    case 'failed':
      if (event.round !== bill.round) return bill;
      return { ...bill, running: undefined, failed: bill.billId ? 'update' : 'create' };
    case 'restart':
      return { ...startBill(event), round: bill.round + 1 };
  }
};
