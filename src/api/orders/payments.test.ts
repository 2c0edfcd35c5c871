import { applyOrderUpdate, debtOf, type Payment, pageIdsWaitingFor } from './payments';

/** Each story begins at noon. */
const at = (minute: number | string) => Date.parse('2026-05-01T12:00Z') + Number(minute) * 60_000;

const CART = { purpose: { cart: 'x', content: 'lasik' }, mode: 'regular', sum: 890 } as const;
const BILL = { purpose: { bill: 1, branch: 101, amount: 500 }, mode: 'regular', sum: 500 } as const;
const STEP = { purpose: { bill: 2, amount: 5000, item: 7, step: 71 }, mode: 'regular', sum: 5000 } as const;

const THINGS = {
  cart: CART,
  qr: { ...CART, mode: 'qr_code', sum: 850 },
  coupon: { ...CART, sum: 790 },
  addon: { ...CART, purpose: { cart: 'x', content: 'lasik and more' } },
  nextCart: { ...CART, purpose: { cart: 'y', content: 'lasik' } },
  bill: BILL,
  billWithMore: { ...BILL, purpose: { ...BILL.purpose, amount: 700 }, sum: 700 },
  billTypedAgain: { ...BILL, purpose: { ...BILL.purpose, bill: 3 } },
  nextBill: { ...BILL, purpose: { ...BILL.purpose, bill: 3, amount: 700 }, sum: 700 },
  step: STEP,
  stepFromItsPage: { ...STEP, purpose: { ...STEP.purpose, bill: 4 } },
  laterStep: { ...STEP, purpose: { ...STEP.purpose, bill: 4, step: 72 } },
  remainder: { ...STEP, purpose: { ...STEP.purpose, bill: 4, step: 79, amount: 20_000 }, sum: 20_000 },
} satisfies Record<string, Pick<Payment, 'purpose' | 'mode' | 'sum'>>;

const partsOf = (words: string) => words.split(' ') as [minute: string, what: string, order?: string];
const isThing = (what: string): what is keyof typeof THINGS => Object.hasOwn(THINGS, what);

/** The payments after a story. "0 cart, 1 paid": the cart is ordered, a minute later order 0 is paid. "1 paid 2": order 2. */
const play = (story: string) =>
  story.split(', ').reduce<Payment[]>((payments, moment) => {
    const [minute, what, order = '0'] = partsOf(moment);
    const now = at(minute);
    const known = payments[Number(order)];
    const update = (changes: Partial<Payment>) => payments.map((one) => (one === known ? { ...one, ...changes } : one));
    if (what === 'tried') return update({ triedAt: now });
    if (what === 'shown') return update({ isTold: true });
    if (what === 'returned') return update({ triedAt: now, isOver: true });
    const answer = { ...CART, ...known, owner: '7', slug: order, hasPage: what !== 'pageless' };
    const made = { ...answer, slug: String(payments.length), state: 'open' } as const;
    if (isThing(what)) return applyOrderUpdate(payments, { ...made, ...THINGS[what] }, now, true);
    const state = what === 'pageless' ? 'open' : (what as Payment['state']);
    return applyOrderUpdate(payments, { ...answer, state }, now);
  }, []);

/** What happens when the user wants to pay, "2 cart". `read` is the minute in which the page loaded what is owed. */
const press = (payments: Payment[], moment: string, read = 0) => {
  const [minute, what] = partsOf(moment);
  const thing = THINGS[what as keyof typeof THINGS];
  const { paid, toShow, tried, failed } = debtOf(payments, { ...thing, readAt: at(read) }, at(minute));
  if (paid) return `paid ${paid.slug}`;
  if (toShow) return `see ${toShow.slug}`;
  if (tried) return `ask ${tried.slug}`;
  return failed ? `failed ${failed.slug}` : 'order';
};

test.each([
  // All orders of a debt count.
  ['the same cart again', '0 cart', '2 cart', 'see 0'],
  ['the next cart', '0 cart, 1 tried', '2 nextCart', 'order'],
  ['an earlier order of the cart was paid', '0 cart, 1 coupon, 2 paid 0', '3 coupon', 'paid 0'],
  ['a failed order was paid after all', '0 cart, 1 failed, 1 shown, 2 paid', '3 cart', 'paid 0'],
  ['a late response says that a paid order has failed', '0 cart, 1 paid, 1 failed', '2 cart', 'paid 0'],
  ['the same bill is entered again', '0 bill', '2 billTypedAgain', 'see 0'],
  ['the same bill is entered again after it was paid', '0 bill, 1 paid', '2 billTypedAgain', 'paid 0'],
  ['a bill of another amount at the same branch', '0 bill, 1 tried', '2 nextBill', 'order'],
  ['the same step of a treatment again', '0 step', '2 stepFromItsPage', 'see 0'],
  ['the rest of the treatment was paid', '0 remainder, 1 paid', '2 step', 'paid 0'],
  // The order may have been paid since its QR code was shown, or since the user went on from the card page.
  ['a coupon, after the payment page was only opened', '0 cart', '2 coupon', 'order'],
  ['a coupon, after the card was entered', '0 cart, 1 tried', '2 coupon', 'ask 0'],
  ['another add-on, after the card was entered', '0 cart, 1 tried', '2 addon', 'ask 0'],
  ['the card, after the QR code was shown', '0 qr, 0 tried', '2 cart', 'ask 0'],
  ['the QR code again, after a change to the card', '0 qr, 0 tried, 1 cart', '2 qr', 'ask 0'],
  ['twelve minutes after the order, but three after the last attempt', '0 cart, 9 tried', '12 cart', 'ask 0'],
  ['ten minutes after the last attempt', '0 cart, 9 tried', '19 cart', 'order'],
  ['a higher bill while a payment is pending', '0 bill, 1 tried', '2 billWithMore', 'ask 0'],
  ['another bill of the same amount while a payment is pending', '0 bill, 1 tried', '2 billTypedAgain', 'ask 0'],
  [
    'another bill of the same amount that already has its own order',
    '0 bill, 1 tried, 2 billTypedAgain',
    '3 billTypedAgain',
    'see 1',
  ],
  ['the gateway’s page has returned to the app and can’t be used again', '0 cart, 1 returned', '2 cart', 'ask 0'],
  ['a later step while a payment is pending', '0 step, 1 tried', '2 laterStep', 'ask 0'],
  // The order can't be paid any more.
  ['the gateway’s page has expired', '0 cart', '10 cart', 'order'],
  ['the order has no payment page', '0 cart, 0 pageless', '2 cart', 'order'],
  ['the order may still get a payment page', '0 cart, 0 pageless', '0.2 cart', 'see 0'],
  ['the order got its payment page later', '0 cart, 0 pageless, 1 open', '2 cart', 'see 0'],
  ['an order from when the phone’s clock was ahead', '3000 cart, 3001 paid, 3002 cart', '2 cart', 'order'],
  // Only the newest order's failure is shown, and only once.
  ['a declined payment', '0 cart, 1 tried, 1 failed', '2 cart', 'failed 0'],
  ['a declined payment that the user knows about', '0 cart, 1 failed, 1 shown', '2 cart', 'order'],
  ['a declined payment before a newer order', '0 cart, 1 coupon, 1 failed 0', '2 coupon', 'see 1'],
  ['a payment that was declined hours ago', '0 cart, 1 failed', '200 cart', 'order'],
])('decides how to continue a payment: %s', (_, story, moment, answer) => {
  expect(press(play(story), moment)).toBe(answer);
});

test('a debt stays paid until it is loaded again, and then ignores older orders', () => {
  const payments = play('0 step, 0 tried, 1 remainder, 2 paid 1, 2 shown 1, 3 failed 0');
  expect([1, 3].map((read) => press(payments, '4 laterStep', read))).toEqual(['paid 1', 'order']);
});

test('treats a step as paid for 30 seconds after its payment, but not the next step', () => {
  const payments = play('0 step, 1 paid, 1 shown');
  const answers = ['1.3 step', '1.3 laterStep', '1.6 step'].map((moment) =>
    press(payments, moment, parseFloat(moment)),
  );
  expect(answers).toEqual(['paid 0', 'order', 'order']);
});

test('tells the user about a second paid bill of the same amount', () => {
  const begun = '0 bill, 1 tried, 2 billTypedAgain';
  const isWaiting = (story: string) => pageIdsWaitingFor(play(story), '0').includes('1');
  expect([`${begun}, 3 paid`, `${begun}, 3 paid 1, 4 paid`].map(isWaiting)).toEqual([true, false]);
});

test('announces a payment once, even days later; a free order only if this phone created it', () => {
  const countUnshown = (payments: Payment[]) =>
    payments.filter(({ state, isTold }) => state === 'paid' && !isTold).length;
  expect(
    ['0 cart, 4000 paid', '0 cart, 4000 paid, 4001 shown, 4002 paid'].map((story) => countUnshown(play(story))),
  ).toEqual([1, 0]);
  const free = { ...CART, owner: '7', slug: 'a', state: 'paid' } as const;
  expect([false, true].map((isNew) => countUnshown(applyOrderUpdate([], free, at(0), isNew)))).toEqual([0, 1]);
});

test('a failure that an earlier version of the app has shown isn’t shown again', () => {
  const times = `"since":${at(0)},"triedAt":${at(1)}`;
  const stored = `{"owner":"7","purpose":{"cart":"x"},"mode":"regular","slug":"0","state":"failed",${times},"isTold":true}`;
  expect(press([JSON.parse(stored)], '2 cart')).toBe('order');
});
