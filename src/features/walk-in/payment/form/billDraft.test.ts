import { type BillDraftEvent, changeBillDraft, dueRequest, isBillDraftPending, startBillDraft } from './billDraft';

type Start = Parameters<typeof startBillDraft>[0];
/** An event at a time in milliseconds. The answers to requests are events, too. */
type Moment = [at: number, what: 'answer' | 'failure' | 'return' | 'over' | `type ${number}` | `branch ${number}`];

/** Simulates a user and the marketplace on a fake clock. Logs when a request is sent, and when the bill may be paid. */
const play = (start: Start, moments: Moment[], until: number) => {
  let draft = startBillDraft(start);
  const log: string[] = [];
  let wasBusy: boolean | undefined;
  let pause: number | undefined;
  const change = (event: BillDraftEvent) => {
    draft = changeBillDraft(draft, event);
  };
  for (let now = 0; now <= until; now += 50) {
    for (const [, what] of moments.filter(([at]) => at === now)) {
      const [word, number] = what.split(' ');
      const turn = draft.running?.turn ?? 0;
      if (word === 'type') {
        change({ type: 'typed', amount: Number(number) });
        pause = now + 750;
      } else if (word === 'branch') change({ type: 'branch', id: Number(number) });
      else if (word === 'answer') change({ type: 'answered', turn, billId: 8 });
      else if (word === 'return') change({ type: 'returned' });
      else if (word === 'over') change({ type: 'over' });
      else change({ type: 'failed', turn });
    }
    if (now === pause) change({ type: 'paused' });
    const values = dueRequest(draft);
    if (values) {
      log.push(`${now} ${draft.billId ? 'update' : 'open'} ${values.consumption} at ${values.location_id}`);
      change({ type: 'sent', values });
    }
    const isBusy = isBillDraftPending(draft);
    if (wasBusy && !isBusy) log.push(`${now} ${draft.hasFailed ? 'failed' : 'ready'}`);
    wasBusy = isBusy;
  }
  return log;
};

const AT_7 = { consumption: 0, location_id: 7 };

test.each<[what: string, start: Start, moments: Moment[], log: string[]]>([
  [
    'creates the bill with an amount typed before the branch was chosen',
    { consumption: 0 },
    [
      [0, 'type 500'],
      [1000, 'branch 7'],
      [1200, 'answer'],
    ],
    ['1000 open 500 at 7', '1200 ready'],
  ],
  [
    'updates the bill with an amount typed while it was being created',
    AT_7,
    [
      [100, 'type 500'],
      [3000, 'answer'],
      [3200, 'answer'],
    ],
    ['0 open 0 at 7', '3000 update 500 at 7', '3200 ready'],
  ],
  [
    'neither sends an amount nor allows its payment before the user stops typing',
    AT_7,
    [
      [100, 'answer'],
      [200, 'type 5'],
      [900, 'type 50'],
      [1600, 'type 500'],
      [2500, 'answer'],
    ],
    ['0 open 0 at 7', '100 ready', '2350 update 500 at 7', '2500 ready'],
  ],
  [
    'ends with the latest values if the amount and the branch change together',
    { consumption: 500, location_id: 7 },
    [
      [100, 'answer'],
      [200, 'type 5000'],
      [300, 'branch 9'],
      [1000, 'answer'],
      [1200, 'answer'],
    ],
    ['0 open 500 at 7', '100 ready', '300 update 500 at 9', '1000 update 5000 at 9', '1200 ready'],
  ],
  [
    'after a refusal, tries again when an amount is typed, even the same one',
    AT_7,
    [
      [100, 'answer'],
      [200, 'type 900000'],
      [1000, 'failure'],
      [1100, 'type 900000'],
      [1900, 'answer'],
    ],
    ['0 open 0 at 7', '100 ready', '950 update 900000 at 7', '1000 failed', '1850 update 900000 at 7', '1900 ready'],
  ],
  [
    'sends the amount that was typed while the marketplace refused the last one',
    AT_7,
    [
      [100, 'answer'],
      [200, 'type 900000'],
      [1000, 'type 900'],
      [2000, 'failure'],
      [2200, 'answer'],
    ],
    ['0 open 0 at 7', '100 ready', '950 update 900000 at 7', '2000 update 900 at 7', '2200 ready'],
  ],
  [
    'sends the last confirmed branch again after a lost change, which may have arrived',
    { consumption: 500, location_id: 7 },
    [
      [100, 'answer'],
      [200, 'branch 9'],
      [300, 'branch 7'],
      [1000, 'failure'],
      [1200, 'answer'],
    ],
    ['0 open 500 at 7', '100 ready', '200 update 500 at 9', '1000 update 500 at 7', '1200 ready'],
  ],
  [
    'after a failure, tries again to create the bill when something changes',
    { consumption: 900_000, location_id: 7 },
    [
      [100, 'failure'],
      [200, 'return'],
      [300, 'failure'],
      [400, 'type 900'],
      [1300, 'answer'],
    ],
    ['0 open 900000 at 7', '100 failed', '200 open 900000 at 7', '300 failed', '1150 open 900 at 7', '1300 ready'],
  ],
  [
    'updates an existing bill with the shown values before it can be paid',
    { consumption: 300, location_id: 7, billId: 8 },
    [[200, 'answer']],
    ['0 update 300 at 7', '200 ready'],
  ],
  [
    'creates a new bill if the existing one can’t be paid any more',
    { consumption: 300, location_id: 7, billId: 8 },
    [
      [200, 'over'],
      [300, 'answer'],
    ],
    ['0 update 300 at 7', '200 open 300 at 7', '300 ready'],
  ],
])('%s', (_, start, moments, log) => {
  expect(play(start, moments, 4000)).toEqual(log);
});

test('ignores the response to an earlier request', () => {
  const draft = changeBillDraft(startBillDraft(AT_7), { type: 'sent', values: AT_7 });
  expect(changeBillDraft(draft, { type: 'answered', turn: 0, billId: 3 })).toBe(draft);
});
