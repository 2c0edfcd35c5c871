import { ExpectedError } from '@/platform/errorReports/reportError';
import { type BillValues, createBillUpdates } from './createBillUpdates';

type Sent = { id: number; values: BillValues; answer: (error?: Error) => void };

/** A marketplace that answers when it is told to. A cancelled request fails at once. */
const start = () => {
  const sent: Sent[] = [];
  const bills = createBillUpdates(
    (id, values, signal) =>
      new Promise<string>((done, fail) => {
        signal.addEventListener('abort', () => fail(new ExpectedError('cancelled')));
        sent.push({ id, values, answer: (error) => (error ? fail(error) : done('updated')) });
      }),
  );
  /** Starts an update and tells in the end how it went. */
  const update = (id: number, values: BillValues) => bills.update(id, values).catch((error: Error) => error.message);
  const answer = async (error?: Error) => {
    sent[sent.length - 1]?.answer(error);
    await new Promise((done) => setImmediate(done));
  };
  return { ...bills, update, answer, sent: () => sent.map(({ id, values }) => [id, values]) };
};

test('an amount goes along with the change of branch that cancels it', async () => {
  const { update, answer, sent } = start();
  const [amount, branch] = [update(1, { consumption: 500 }), update(1, { location_id: 7, consumption: undefined })];
  await answer();
  expect(await Promise.all([amount, branch])).toEqual(['cancelled', 'updated']);

  // What is confirmed is not sent again.
  update(1, { location_id: 8 });
  await answer();
  expect(sent()).toEqual([
    [1, { consumption: 500 }],
    [1, { consumption: 500, location_id: 7 }],
    [1, { location_id: 8 }],
  ]);
});

test('of several amounts typed quickly the last one counts, and only it is answered', async () => {
  const { update, answer, sent } = start();
  const outcomes = [5, 50, 500].map((consumption) => update(1, { consumption }));
  await answer();
  expect(await Promise.all(outcomes)).toEqual(['cancelled', 'cancelled', 'updated']);
  expect(sent()[2]).toEqual([1, { consumption: 500 }]);
});

test('an amount that did not get through goes along with the next update', async () => {
  const { update, answer, sent } = start();
  const lost = update(1, { consumption: 500 });
  await answer(new ExpectedError('no network'));
  expect(await lost).toBe('no network');
  update(1, { location_id: 7 });
  expect(sent()[1]).toEqual([1, { consumption: 500, location_id: 7 }]);
});

test('two bills have nothing to do with each other', async () => {
  const { update, answer, sent } = start();
  update(1, { consumption: 500 });
  const other = update(2, { location_id: 7 });
  await answer();
  expect(await other).toBe('updated');
  expect(sent()[1]).toEqual([2, { location_id: 7 }]);
});

test('a receipt waits for the updates under way, however they end', async () => {
  const { update, answer, whenQuiet } = start();
  let isQuiet = false;
  update(1, { consumption: 500 });
  const waiting = whenQuiet(1).then(() => {
    isQuiet = true;
  });
  update(1, { consumption: 600 });
  await new Promise((done) => setImmediate(done));
  expect(isQuiet).toBe(false);
  await answer(new ExpectedError('no network'));
  await waiting;
  expect(isQuiet).toBe(true);
});
