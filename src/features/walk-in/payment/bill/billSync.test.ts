import { type BillEvent, changeBill, isBillPending, nextToSend, startBill } from './billSync';

/** Plays events; whatever is due is sent at once, as the page does it, and the log tells what went out. */
const play = (start: Parameters<typeof startBill>[0], events: BillEvent[]) => {
  const log: string[] = [];
  let bill = startBill(start);
  const send = () => {
    const values = nextToSend(bill);
    if (!values) return;
    log.push(`${bill.billId ? 'update' : 'create'} ${values.consumption} at ${values.location_id}`);
    bill = changeBill(bill, { type: 'sent', values });
  };
  send();
  for (const event of events) {
    bill = changeBill(bill, event);
    send();
  }
  return { log, bill, isPending: isBillPending(bill) };
};

const typed = (amount: number): BillEvent => ({ type: 'typed', amount });
const typing: BillEvent = { type: 'typing' };
const branch = (id: number): BillEvent => ({ type: 'branch', id });
const confirmed = (round = 0): BillEvent => ({ type: 'confirmed', billId: 8, round });
const failed: BillEvent = { type: 'failed', round: 0 };

test.each<
  [what: string, start: Parameters<typeof startBill>[0], events: BillEvent[], log: string[], isPending: boolean]
>([
  ['an amount typed before a branch is chosen', { amount: 0 }, [typing, typed(500)], [], false],
  ['… is there when the bill begins', { amount: 0 }, [typed(500), branch(7), confirmed()], ['create 500 at 7'], false],
  [
    'what is typed while the bill begins follows',
    { amount: 0, branchId: 7 },
    [typing, typed(500), confirmed(), confirmed()],
    ['create 0 at 7', 'update 500 at 7'],
    false,
  ],
  [
    'amount and branch changed at once go together',
    { amount: 500, branchId: 7 },
    [confirmed(), typing, branch(9), typed(5000), confirmed(), confirmed()],
    ['create 500 at 7', 'update 500 at 9', 'update 5000 at 9'],
    false,
  ],
  [
    'nothing is paid while somebody types',
    { amount: 500, branchId: 7 },
    [confirmed(), typing],
    ['create 500 at 7'],
    true,
  ],
  ['nothing is paid before the bill is there', { amount: 500, branchId: 7 }, [], ['create 500 at 7'], true],
  [
    'a refused amount waits for another one',
    { amount: 1, branchId: 7 },
    [confirmed(), typed(900_000), failed, typed(900), confirmed()],
    ['create 1 at 7', 'update 900000 at 7', 'update 900 at 7'],
    false,
  ],
  [
    'a bill that could not begin is not begun again',
    { amount: 1, branchId: 7 },
    [failed, typed(2), branch(9)],
    ['create 1 at 7'],
    false,
  ],
  ['a bill that is there already stays as it is', { amount: 300, branchId: 7, billId: 8 }, [], [], false],
  [
    'a late answer to the last bill says nothing of the next',
    { amount: 500, branchId: 7 },
    [{ type: 'restart', amount: 0 }, confirmed(0)],
    ['create 500 at 7'],
    false,
  ],
])('%s', (_, start, events, log, isPending) => {
  const played = play(start, events);
  expect([played.log, played.isPending]).toEqual([log, isPending]);
});
