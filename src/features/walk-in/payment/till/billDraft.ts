/**
 * A clinic's bill on its way to the till. People type and choose faster than the marketplace answers, and must never pay
 * another sum, or at another branch, than they see.
 */
export type BillValues = { consumption: number; location_id: number };

type BillDraft = {
  wanted: { consumption: number; location_id?: number };
  /** The amount in the field, until the person has paused: half an amount is never sent. */
  typing?: number;
  billId?: number;
  /** What the marketplace is known to hold. */
  acknowledged?: BillValues;
  /** The request under way. There is one at a time: a cancelled one might still arrive, after its successor. */
  running?: BillValues & { turn: number };
  /** The last request was refused or lost. A change is worth another try; a bill that was refused at once is not. */
  failed?: 'forNow' | 'forGood';
  turn: number;
};

export type BillDraftEvent =
  | { type: 'typed'; amount: number }
  | { type: 'paused' }
  | { type: 'branch'; id: number }
  | { type: 'sent'; values: BillValues }
  | { type: 'answered'; turn: number; billId: number }
  | { type: 'ended'; turn: number; how: 'failed' | 'lost' | 'signedOut' }
  /** The page is in front again, perhaps after its member has signed in once more. */
  | { type: 'returned' }
  /** The bill can't be paid any more. */
  | { type: 'over' };

type Start = { consumption: number; location_id?: number; billId?: number };

/** A bill that is there already is told once more what is seen here: it may hold what was typed since. */
export const startBillDraft = ({ billId, ...wanted }: Start): BillDraft => ({ wanted, billId, turn: 0 });

/** What has to be sent now. Both values go together: a new branch must not leave an amount behind. */
export const dueRequest = ({ wanted, acknowledged, running, failed }: BillDraft): BillValues | undefined => {
  const { consumption, location_id } = wanted;
  if (location_id === undefined || running || failed) return undefined;
  const isHeld = acknowledged?.consumption === consumption && acknowledged.location_id === location_id;
  return isHeld ? undefined : { consumption, location_id };
};

/** The marketplace doesn't hold yet what is seen. Without a branch there is nothing to wait for: the form asks for it. */
export const isBillDraftPending = (draft: BillDraft) =>
  draft.wanted.location_id !== undefined && Boolean(draft.typing !== undefined || draft.running || dueRequest(draft));

const tryAgain = (draft: BillDraft): BillDraft => (draft.failed === 'forNow' ? { ...draft, failed: undefined } : draft);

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
  return { ...next, failed: draft.billId === undefined && event.how === 'failed' ? 'forGood' : 'forNow' };
};
