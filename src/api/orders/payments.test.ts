import {
  beforeOrder,
  changePayments,
  isSameThing,
  type Payment,
  type PaymentEvent,
  type Purpose,
  standingOf,
  type Wanted,
} from './payments';

const MINUTE = 60_000;

const OWN = { owner: '7', slug: 'a' };

const CART = { purpose: { cart: 'x', content: 'lasik' }, mode: 'regular', sum: 890 } satisfies Wanted;
const QR = { ...CART, mode: 'qr_code', sum: 850 } satisfies Wanted;
const BILL = { purpose: { bill: 1, branch: 101, amount: 500 }, mode: 'regular', sum: 500 } satisfies Wanted;
const STEP = {
  purpose: { bill: 2, branch: 101, amount: 5000, item: 7, step: 71 },
  mode: 'regular',
  sum: 5000,
} satisfies Wanted;

/** "a" is ordered first thing; then come the minutes and what is heard of it. */
const play = (first: Wanted, ...events: [minute: number, event: Payment['state'] | 'told' | 'returned'][]) => {
  const hear = (state: Payment['state']) => ({ heard: { ...first, ...OWN, state } });
  const eventOf = (name: (typeof events)[number][1]): PaymentEvent => {
    if (name === 'told') return { slug: 'a', isTold: true };
    return name === 'returned' ? { slug: 'a', hasReturned: true } : hear(name);
  };
  return events.reduce(
    (payments, [minute, event]) => changePayments(payments, eventOf(event), minute * MINUTE),
    changePayments([], hear('open'), 0),
  );
};

const other = (wanted: Wanted, purpose: object, sum = wanted.sum): Wanted => ({
  ...wanted,
  sum,
  purpose: { ...wanted.purpose, ...purpose } as Purpose,
});

test.each<[what: string, begun: Payment[], minute: number, wanted: Wanted, page: string, press: string]>([
  ['the bank still thinks, and the same is pressed again', play(CART), 2, CART, 'open', 'see'],
  ['paid by QR code, perhaps, and the card is pressed', play(QR), 2, CART, 'open', 'ask'],
  ['paid by QR code, perhaps, and the price has changed', play(QR), 2, other(QR, {}, 1100), 'open', 'ask'],
  ['the card’s page was looked at, and a coupon used', play(CART), 2, other(CART, {}, 790), 'open', 'order'],
  ['paid by card, perhaps, and a coupon used', play(CART, [1, 'returned']), 2, other(CART, {}, 790), 'open', 'ask'],
  ['another branch or add-on was chosen', play(CART), 2, other(CART, { content: 'braces' }), 'open', 'order'],
  ['the gateway’s page is too old', play(CART), 10, CART, 'offer', 'order'],
  ['paid while nobody looked', play(CART, [1, 'paid']), 2, CART, 'paid', 'see'],
  ['paid, said to have failed before', play(CART, [1, 'failed'], [1, 'told'], [2, 'paid']), 3, CART, 'paid', 'see'],
  ['paid, and a late answer says otherwise', play(CART, [1, 'paid'], [1, 'failed']), 2, CART, 'paid', 'see'],
  ['declined', play(CART, [1, 'failed']), 2, CART, 'failed', 'order'],
  ['declined, and told', play(CART, [1, 'failed'], [1, 'told']), 2, CART, 'offer', 'order'],
  ['declined this morning, while they were elsewhere', play(CART, [1, 'failed']), 200, CART, 'offer', 'order'],
  ['given up for another order', play(CART, [1, 'told'], [1, 'failed']), 2, CART, 'offer', 'order'],
  ['given up for another order, but paid', play(CART, [1, 'told'], [1, 'paid']), 2, CART, 'paid', 'see'],
  ['the next bill at the same desk', play(BILL), 2, other(BILL, { bill: 3, amount: 700 }, 700), 'offer', 'order'],
  ['a bill typed once more after a restart', play(BILL), 2, other(BILL, { bill: 3 }), 'open', 'ask'],
  ['the same bill, its coupon has ended', play(BILL), 2, other(BILL, {}, 600), 'open', 'order'],
  ['a paid bill that is still on the screen', play(BILL, [1, 'paid'], [1, 'told']), 2, BILL, 'paid', 'see'],
  [
    'the next bill of the same amount',
    play(BILL, [1, 'paid'], [1, 'told']),
    2,
    other(BILL, { bill: 3 }),
    'paid',
    'order',
  ],
  ['the step of a treatment, from its page again', play(STEP), 2, other(STEP, { bill: 4 }), 'open', 'see'],
  ['a later step while one is open', play(STEP), 2, other(STEP, { bill: 4, step: 72 }), 'open', 'ask'],
])('%s', (_, begun, minute, wanted, page, press) => {
  const last = begun.findLast(({ purpose }) => isSameThing(purpose, wanted.purpose));
  expect([standingOf(last, minute * MINUTE), beforeOrder(last, wanted, minute * MINUTE)]).toEqual([page, press]);
});

test('a payment that can’t be asked about may be paid', () => {
  const nextOf = (minute: number, wanted: Wanted) => beforeOrder(play(CART)[0], wanted, minute * MINUTE, true);
  expect([nextOf(2, CART), nextOf(2, other(CART, {}, 790)), nextOf(10, CART)]).toEqual(['see', 'ask', 'ask']);
});

test('what was read after the payment speaks for itself', () => {
  const [paid] = play(STEP, [1, 'paid'], [1, 'told']);
  expect([MINUTE, 2 * MINUTE].map((readAt) => standingOf(paid, 3 * MINUTE, readAt))).toEqual(['paid', 'offer']);
});

test('who has paid is told once, also days later; an order that was over when it was first seen is only news to who has just made it', () => {
  const news = (payments: Payment[]) => payments.filter(({ state, isTold }) => state === 'paid' && !isTold).length;
  const days = 3 * 24 * 60;
  expect(news(play(CART, [days, 'paid']))).toBe(1);
  expect(news(play(CART, [days, 'paid'], [days, 'told'], [days, 'paid']))).toBe(0);
  const free = { heard: { ...CART, ...OWN, state: 'paid' } } as const;
  expect([free, { ...free, isNew: true }].map((event) => news(changePayments([], event, 0)))).toEqual([0, 1]);
});
