/**
 * A clinic's bill on its way to the till. People type and choose faster than the marketplace answers, and must never pay
 * another sum, or at another branch, than they see.
 */
export type Held = { consumption: number; location_id: number };

type Till = {
  wanted: { consumption: number; location_id?: number };
  /** The amount in the field, until the person has paused: half an amount is never sent. */
  typing?: number;
  billId?: number;
  /** What the marketplace is known to hold. */
  acknowledged?: Held;
  /** The request under way. There is one at a time: a cancelled one might still arrive, after its successor. */
  running?: Held & { turn: number };
  /** The last request was refused or lost. A change is worth another try; a bill that was refused at once is not. */
  failed?: 'forNow' | 'forGood';
  turn: number;
};

export type TillEvent =
  | { type: 'typed'; amount: number }
  | { type: 'paused' }
  | { type: 'branch'; id: number }
  | { type: 'sent'; values: Held }
  | { type: 'answered'; turn: number; billId: number }
  | { type: 'ended'; turn: number; how: 'failed' | 'lost' | 'signedOut' }
  /** The page is in front again, perhaps after its member has signed in once more. */
  | { type: 'returned' }
  /** The bill can't be paid any more. */
  | { type: 'over' };

type Start = { consumption: number; location_id?: number; billId?: number };

/** A bill that is there already is told once more what is seen here: it may hold what was typed since. */
export const openTill = ({ billId, ...wanted }: Start): Till => ({ wanted, billId, turn: 0 });

/** What has to be sent now. Both values go together: a new branch must not leave an amount behind. */
export const dueRequest = ({ wanted, acknowledged, running, failed }: Till): Held | undefined => {
  const { consumption, location_id } = wanted;
  if (location_id === undefined || running || failed) return undefined;
  const isHeld = acknowledged?.consumption === consumption && acknowledged.location_id === location_id;
  return isHeld ? undefined : { consumption, location_id };
};

/** The marketplace doesn't hold yet what is seen. Without a branch there is nothing to wait for: the form asks for it. */
export const isTillBusy = (till: Till) =>
  till.wanted.location_id !== undefined && Boolean(till.typing !== undefined || till.running || dueRequest(till));

const tryAgain = (till: Till): Till => (till.failed === 'forNow' ? { ...till, failed: undefined } : till);

export const changeTill = (till: Till, event: TillEvent): Till => {
  switch (event.type) {
    case 'typed':
      return { ...till, typing: event.amount };
    case 'paused': {
      const { typing: consumption = till.wanted.consumption } = till;
      return tryAgain({ ...till, typing: undefined, wanted: { ...till.wanted, consumption } });
    }
    case 'branch':
      return tryAgain({ ...till, wanted: { ...till.wanted, location_id: event.id } });
    case 'returned':
      return tryAgain(till);
    case 'over':
      return { ...openTill(till.wanted), typing: till.typing, turn: till.turn };
    case 'sent':
      return { ...till, turn: till.turn + 1, running: { ...event.values, turn: till.turn + 1 } };
  }
  const { running } = till;
  if (running?.turn !== event.turn) return till;
  const next = { ...till, running: undefined };
  if (event.type === 'answered') {
    const { consumption, location_id } = running;
    return { ...next, billId: event.billId, acknowledged: { consumption, location_id } };
  }
  return { ...next, failed: till.billId === undefined && event.how === 'failed' ? 'forGood' : 'forNow' };
};
