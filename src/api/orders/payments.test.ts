import {
  beforeOrder,
  changePayments,
  isSameThing,
  type Payment,
  type Purpose,
  standingOf,
  type Wanted,
} from './payments';

const MINUTE = 60_000;

const OWN = { owner: '7', slug: 'a', hasPage: true };

const CART = { purpose: { cart: 'x', content: 'lasik' }, mode: 'regular', sum: 890 } satisfies Wanted;
const QR = { ...CART, mode: 'qr_code', sum: 850 } satisfies Wanted;
const BILL = { purpose: { bill: 1, branch: 101, amount: 500 }, mode: 'regular', sum: 500 } satisfies Wanted;
const STEP = {
  purpose: { bill: 2, branch: 101, amount: 5000, item: 7, step: 71 },
  mode: 'regular',
  sum: 5000,
} satisfies Wanted;

type Told = 'told' | 'given_up' | 'returned';

const isAnswer = (event: Payment['state'] | Told): event is Payment['state'] => /open|paid|failed/.test(event);

/** "a" is ordered first thing; then come the minutes and what is heard of it. */
const play = (first: Wanted, ...events: [minute: number, event: Payment['state'] | Told][]) =>
  events.reduce(
    (payments, [minute, event]) => {
      const now = minute * MINUTE;
      if (!isAnswer(event)) return changePayments(payments, { type: event, slug: 'a', now });
      return changePayments(payments, { type: 'heard', order: { ...first, ...OWN, state: event }, now });
    },
    changePayments([], { type: 'ordered', order: { ...first, ...OWN, state: 'open' }, now: 0 }),
  );

const other = (wanted: Wanted, purpose: object, rest: Partial<Wanted> = {}): Wanted => ({
  ...wanted,
  ...rest,
  purpose: { ...wanted.purpose, ...purpose } as Purpose,
});

test.each<[what: string, begun: Payment[], minute: number, wanted: Wanted, page: string, press: string]>([
  ['the bank still thinks, and the same is pressed again', play(CART), 2, CART, 'open', 'see'],
  ['paid by QR code, perhaps, and the card is pressed', play(QR), 2, CART, 'open', 'ask'],
  ['paid by QR code, perhaps, and the price has changed', play(QR), 2, other(QR, {}, { sum: 1100 }), 'open', 'ask'],
  [
    'the card’s page was only looked at, and a coupon used',
    play(CART),
    2,
    other(CART, {}, { sum: 790 }),
    'open',
    'order',
  ],
  [
    'paid by card, perhaps, and a coupon used',
    play(CART, [1, 'returned']),
    2,
    other(CART, {}, { sum: 790 }),
    'open',
    'ask',
  ],
  ['another branch or add-on was chosen', play(CART), 2, other(CART, { content: 'braces' }), 'open', 'order'],
  ['the gateway’s page is too old', play(CART), 10, CART, 'offer', 'order'],
  ['paid while nobody looked', play(CART, [1, 'paid']), 2, CART, 'paid', 'see'],
  ['paid, said to have failed before', play(CART, [1, 'failed'], [1, 'told'], [2, 'paid']), 3, CART, 'paid', 'see'],
  [
    'paid, and a late answer says otherwise',
    play(CART, [1, 'paid'], [1, 'open'], [1, 'failed']),
    2,
    CART,
    'paid',
    'see',
  ],
  ['declined', play(CART, [1, 'failed']), 2, CART, 'failed', 'order'],
  ['declined this morning, while they were elsewhere', play(CART, [1, 'failed']), 200, CART, 'offer', 'order'],
  ['declined, and told', play(CART, [1, 'failed'], [1, 'told']), 2, CART, 'offer', 'order'],
  [
    'another order takes its place: that is no failure',
    play(CART, [1, 'given_up'], [1, 'open']),
    2,
    CART,
    'offer',
    'order',
  ],
  ['another order takes its place, but it was paid', play(CART, [1, 'given_up'], [1, 'paid']), 2, CART, 'paid', 'see'],
  [
    'the next bill at the same desk',
    play(BILL),
    2,
    other(BILL, { bill: 3, amount: 700 }, { sum: 700 }),
    'offer',
    'order',
  ],
  ['a bill typed once more after a restart', play(BILL), 2, other(BILL, { bill: 3 }), 'open', 'ask'],
  ['the same bill, its coupon has ended', play(BILL), 2, other(BILL, {}, { sum: 600 }), 'open', 'order'],
  ['a paid bill that is still on the screen', play(BILL, [1, 'paid'], [1, 'told']), 2, BILL, 'paid', 'see'],
  ['the step of a treatment, from its page again', play(STEP), 2, other(STEP, { bill: 4 }), 'open', 'see'],
  ['a later step while one is open', play(STEP), 2, other(STEP, { bill: 4, step: 72 }), 'open', 'order'],
])('%s', (_, begun, minute, wanted, page, press) => {
  const last = begun.findLast(({ purpose }) => isSameThing(purpose, wanted.purpose));
  expect([standingOf(last, minute * MINUTE), beforeOrder(last, wanted, minute * MINUTE)]).toEqual([page, press]);
});

test('what was read after the payment speaks for itself', () => {
  const [paid] = play(STEP, [1, 'paid'], [1, 'told']);
  expect([MINUTE, 2 * MINUTE].map((readAt) => standingOf(paid, 3 * MINUTE, readAt))).toEqual(['paid', 'offer']);
});

test('who has paid is told once, also days later; an order that was over when it was first seen is no news', () => {
  const news = (payments: Payment[]) => payments.filter(({ state, isTold }) => state === 'paid' && !isTold).length;
  const days = 3 * 24 * 60;
  expect(news(play(CART, [days, 'paid']))).toBe(1);
  expect(news(play(CART, [days, 'paid'], [days, 'told'], [days, 'paid']))).toBe(0);
  expect(news(changePayments([], { type: 'heard', order: { ...CART, ...OWN, state: 'paid' }, now: 0 }))).toBe(0);
});
