/**
 * The values of a clinic's bill. Users type faster than the marketplace answers, but must never pay another amount, or
 * at another branch, than they see: so `BillDraft` tracks the values that the marketplace has.
 */
export type BillValues = { consumption: number; location_id: number };

type BillDraft = {
  wanted: { consumption: number; location_id?: number };
  /** The amount in the field until the user pauses: half an amount is never sent. */
  typing?: number;
  billId?: number;
  /** The values that the marketplace has confirmed. */
  acknowledged?: BillValues;
  /** The current request. There is only one at a time: a cancelled one might still arrive, after the next one. */
  running?: BillValues & { turn: number };
  /** The last request failed. The next change tries again. */
  hasFailed: boolean;
  turn: number;
};

export type BillDraftEvent =
  | { type: 'typed'; amount: number }
  | { type: 'paused' }
  | { type: 'branch'; id: number }
  | { type: 'sent'; values: BillValues }
  | { type: 'answered'; turn: number; billId: number }
  | { type: 'failed'; turn: number }
  /** The page is in front again, perhaps after the user has signed in again. */
  | { type: 'returned' }
  /** The bill can't be paid any more. */
  | { type: 'over' };

type Start = { consumption: number; location_id?: number; billId?: number };

/** A bill that exists already is first updated with the values shown here, as it may have others by now. */
export const startBillDraft = ({ billId, ...wanted }: Start): BillDraft => ({
  wanted,
  billId,
  hasFailed: false,
  turn: 0,
});

const isSame = (one: BillValues | undefined, other: BillDraft['wanted']) =>
  one?.consumption === other.consumption && one.location_id === other.location_id;

/** The values to send now, if any. Both go together: a new branch must not leave the amount behind. */
export const dueRequest = ({ wanted, acknowledged, running, hasFailed }: BillDraft): BillValues | undefined => {
  const { consumption, location_id } = wanted;
  if (location_id === undefined || running || hasFailed) return undefined;
  return isSame(acknowledged, wanted) ? undefined : { consumption, location_id };
};

/** Whether the marketplace still lacks the values shown. Without a branch nothing is pending: the form asks for one. */
export const isBillDraftPending = (draft: BillDraft) =>
  draft.wanted.location_id !== undefined && Boolean(draft.typing !== undefined || draft.running || dueRequest(draft));

const tryAgain = (draft: BillDraft): BillDraft => (draft.hasFailed ? { ...draft, hasFailed: false } : draft);

export const changeBillDraft = (draft: BillDraft, event: BillDraftEvent): BillDraft => {
  switch (event.type) {
    case 'typed':
      return { ...draft, typing: event.amount };
    case 'paused': {
      const { typing: consumption = draft.wanted.consumption } = draft;
      return tryAgain({ ...draft, typing: undefined, wanted: { ...draft.wanted, consumption } });
    }
    case 'branch':
      return tryAgain({ ...draft, wanted: { ...draft.wanted, location_id: event.id } });
    case 'returned':
      return tryAgain(draft);
    case 'over':
      return { ...startBillDraft(draft.wanted), typing: draft.typing, turn: draft.turn };
    case 'sent':
      return { ...draft, turn: draft.turn + 1, running: { ...event.values, turn: draft.turn + 1 } };
  }
  const { running } = draft;
  if (running?.turn !== event.turn) return draft;
  const next = { ...draft, running: undefined };
  if (event.type === 'answered') {
    const { consumption, location_id } = running;
    return { ...next, billId: event.billId, acknowledged: { consumption, location_id } };
  }
  // Nobody knows which values the marketplace has now. The user may have changed theirs since: then they are sent at once.
  return { ...next, acknowledged: undefined, hasFailed: isSame(running, draft.wanted) };
};
