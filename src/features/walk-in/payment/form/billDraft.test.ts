import { type BillDraftEvent, changeBillDraft, dueRequest, isBillDraftPending, startBillDraft } from './billDraft';

type Start = Parameters<typeof startBillDraft>[0];
/** An event at a time in milliseconds. The answers to requests are events, too. */
type Moment = [
  at: number,
  what: 'answer' | 'refusal' | 'lost' | 'signedOut' | 'return' | 'over' | `type ${number}` | `branch ${number}`,
];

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
      else change({ type: 'ended', turn, how: word === 'refusal' ? 'failed' : (word as 'lost') });
    }
    if (now === pause) change({ type: 'paused' });
    const values = dueRequest(draft);
    if (values) {
      log.push(`${now} ${draft.billId ? 'update' : 'open'} ${values.consumption} at ${values.location_id}`);
      change({ type: 'sent', values });
    }
    const isBusy = isBillDraftPending(draft);
    if (wasBusy && !isBusy) log.push(`${now} ${draft.failed ? `failed ${draft.failed}` : 'ready'}`);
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
      [1000, 'refusal'],
      [1100, 'type 900000'],
      [1900, 'answer'],
    ],
    [
      '0 open 0 at 7',
      '100 ready',
      '950 update 900000 at 7',
      '1000 failed forNow',
      '1850 update 900000 at 7',
      '1900 ready',
    ],
  ],
  [
    'doesn’t try again to create a bill that was refused',
    AT_7,
    [
      [100, 'refusal'],
      [200, 'branch 9'],
      [300, 'return'],
    ],
    ['0 open 0 at 7', '100 failed forGood'],
  ],
  [
    'creates the bill again if the response was lost',
    AT_7,
    [
      [100, 'lost'],
      [3100, 'return'],
      [3200, 'answer'],
    ],
    ['0 open 0 at 7', '100 failed forNow', '3100 open 0 at 7', '3200 ready'],
  ],
  [
    'tries again to create the bill after the user has signed in again',
    AT_7,
    [
      [100, 'signedOut'],
      [2000, 'return'],
      [2100, 'answer'],
    ],
    ['0 open 0 at 7', '100 failed forNow', '2000 open 0 at 7', '2100 ready'],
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
