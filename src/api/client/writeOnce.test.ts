import { z } from 'zod';
import { AbortError, ExpectedError } from '@/platform/errorReports/reportError';
import type { Declarations, ServicePaths } from '../declaration';
import { recordUserChange } from '../session/rejectIfUserChanged';
import { ApiRequestError } from './ApiRequestError';
import { createApiClient } from './createApiClient';
import { configureWriteOnce, isAlreadyExplained } from './writeOnce';

/** The user's answers to the questions, in order, and the questions that were asked. */
let presses: ('later' | 'more')[];
let asked: string[];
/** The phone's storage, which is kept when the app ends. */
let onPhone: string;
configureWriteOnce({
  askToTryAgain: async (what, about) => {
    asked.push(`${about}: ${what}`);
    await new Promise((read) => setTimeout(read, 20_000));
    return presses.shift() === 'more';
  },
  storage: { read: () => JSON.parse(onPhone), write: (all) => (onPhone = JSON.stringify(all)) },
});

const paths = {
  book: ['post', '/visits', 'once'],
  rename: ['put', '/name', 'auto_retry'],
  greet: ['post', '/greetings', 'manual_retry'],
} as const satisfies ServicePaths;
const record = z.object({ id: z.string() });
const loadDeclarations = async () =>
  ({
    book: { body: z.object({ when: z.string() }), response: record },
    rename: { response: record },
    greet: { response: record },
  }) satisfies Declarations<typeof paths>;
const client = createApiClient('https://clinic.test', paths, { loadDeclarations });

/** The visits that the clinic has stored, and the outcomes of the next requests. */
let visits: string[];
let line: ('good' | 'refused' | 'broken' | 'answer lost' | 'overloaded' | 'late overload' | 'says no')[];
let isReadable: boolean;

const STATUS = {
  good: 200,
  refused: 422,
  overloaded: 503,
  'late overload': 503,
  'says no': 500,
  broken: 0,
  'answer lost': 0,
};

const wait = globalThis.setTimeout;

beforeEach(() => {
  // Makes all pauses a thousand times shorter.
  const hurry = (act: () => void, pause = 0) => wait(act, pause / 1000);
  jest.spyOn(globalThis, 'setTimeout').mockImplementation(hurry as typeof setTimeout);
  visits = [];
  isReadable = true;
  presses = [];
  asked = [];
  onPhone = '{}';
  globalThis.fetch = async () => {
    const how = line.shift() ?? 'good';
    if (how === 'good' || how === 'answer lost' || how === 'late overload') visits.push('visit');
    if (STATUS[how] === 0) throw new Error('The line is gone');
    return Response.json(how === 'says no' ? { success: false } : { id: 'answer' }, { status: STATUS[how] });
  };
});

afterEach(() => jest.restoreAllMocks());

/** `shown` is how many visits the user sees. A user who has `left` the page gets no answer from `findResult`. */
const book = (shown = visits.length, usualTime = 0, left = false) =>
  client
    .post(
      '/visits',
      { when: 'monday' },
      {
        about: 'Doctor Orla',
        shown,
        usualTime,
        findResult: async () => {
          if (left) throw new AbortError();
          if (!isReadable) throw new ExpectedError('The line is still gone');
          if (visits.length > shown) return { id: 'record' };
          throw new ApiRequestError({ alias: 'getVisit', status: 404 });
        },
      },
    )
    .then(
      (answer) => answer,
      (error: unknown) => (isAlreadyExplained(error) ? 'unknown' : 'failed'),
    );

test.each([
  { how: 'good', ends: { id: 'answer' }, noted: 1 },
  { how: 'refused', ends: 'failed', noted: 0 },
  { how: 'broken', ends: 'failed', noted: 0 },
  { how: 'answer lost', ends: { id: 'record' }, noted: 1 },
  { how: 'overloaded', ends: 'failed', noted: 0 },
  { how: 'late overload', ends: { id: 'record' }, noted: 1 },
] as const)('finds out whether a write went through ($how)', async ({ how, ends, noted }) => {
  line = [how];
  expect(await book()).toEqual(ends);
  expect(visits).toHaveLength(noted);
});

test.each([
  { how: 'answer lost', next: { id: 'record' } },
  { how: 'broken', next: { id: 'answer' } },
] as const)('after an unknown outcome, the next press checks before it writes ($how)', async ({ how, next }) => {
  line = [how];
  isReadable = false;
  presses = ['more', 'later', 'later'];
  expect(await book(0)).toBe('unknown');
  expect(await book(0)).toBe('unknown');
  expect(asked).toEqual(Array(3).fill('Doctor Orla: look_again'));
  isReadable = true;
  expect(await book(0)).toEqual(next);
  expect(visits).toHaveLength(1);
  // Another press for the same visit is a new booking.
  expect(await book()).toEqual({ id: 'answer' });
  expect(visits).toHaveLength(2);
});

test('repeats a failed check before it asks the user', async () => {
  line = ['answer lost'];
  isReadable = false;
  setTimeout(() => (isReadable = true), 500);
  expect(await book()).toEqual({ id: 'record' });
  expect(asked).toEqual([]);
});

test('doesn’t ask the next user about the last user’s write', async () => {
  line = ['answer lost'];
  isReadable = false;
  setTimeout(() => recordUserChange({ isSamePerson: false, isDataKept: false }), 500);
  expect(await book()).toBe('failed');
  expect(asked).toEqual([]);
});

test('writes again if the screen already shows the result of the first write', async () => {
  line = ['answer lost'];
  isReadable = false;
  expect(await book(0)).toBe('unknown');
  isReadable = true;
  expect(await book(1)).toEqual({ id: 'answer' });
  expect(visits).toHaveLength(2);
});

test.each([
  { after: 8000, ends: { id: 'record' } },
  // The work takes longer than usual: the next press finds it.
  { after: 40_000, ends: 'failed' },
])('checks for slow work until its usual time is over (done after $after ms)', async ({ after, ends }) => {
  jest.useFakeTimers();
  line = ['broken'];
  isReadable = false;
  setTimeout(() => (isReadable = true), 4000);
  setTimeout(() => visits.push('visit'), after);
  const booking = book(0, 30_000);
  await jest.advanceTimersByTimeAsync(35_000);
  expect(await booking).toEqual(ends);
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  if (ends === 'failed') expect(await book(0)).toEqual({ id: 'record' });
  expect([visits.length, asked.length]).toEqual([1, 0]);
});

test('after an error response, doesn’t wait for slow work or mistake another record for it', async () => {
  line = ['overloaded'];
  expect(await book(0, 30_000)).toBe('failed');
  visits = ['another one'];
  expect(await book(0, 30_000)).toEqual({ id: 'answer' });
});

test.each([
  { how: 'good', ends: { id: 'answer' }, noted: 1 },
  { how: 'refused', ends: 'failed', noted: 0 },
  { how: 'broken', ends: 'failed', noted: 0 },
  { how: 'answer lost', ends: { id: 'record' }, noted: 1 },
] as const)(
  'a repeated press joins the running request, but checks the outcome itself ($how)',
  async ({ how, ends, noted }) => {
    for (const hasLeft of [false, true]) {
      visits = [];
      line = [how];
      const [first, ...others] = await Promise.all([book(0, 0, hasLeft), book(0), book(0)]);
      expect(others).toEqual([ends, ends]);
      if (!hasLeft) expect(first).toEqual(ends);
      expect(visits).toHaveLength(noted);
    }
  },
);

test('a slow check for an earlier press doesn’t forget the next attempt, even within a millisecond', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  const press = (check?: Promise<unknown>) =>
    client
      .post(
        '/visits',
        { when: 'monday' },
        {
          about: 'Monday',
          findResult: async () => {
            const found = visits.length > 0 ? { id: 'record' } : undefined;
            await check;
            return found;
          },
        },
      )
      .catch(() => 'failed');
  let endSlowCheck = () => {};
  line = ['broken', 'answer lost'];
  const slow = press(new Promise<void>((done) => (endSlowCheck = done)));
  expect(await press()).toBe('failed');
  const answering = globalThis.fetch as () => Promise<Response>;
  globalThis.fetch = async () => {
    endSlowCheck();
    expect(await slow).toBe('failed');
    return answering();
  };
  expect(await press()).toEqual({ id: 'record' });
});

test('asks the user only once if two presses share a request', async () => {
  line = ['answer lost'];
  isReadable = false;
  expect(await Promise.all([book(0), book(0)])).toEqual(['unknown', 'unknown']);
  expect(asked).toHaveLength(1);
});

test('asks before it sends again if the record’s earlier state is unknown', async () => {
  const ask = (amount?: number) =>
    client
      .post(
        '/visits',
        { when: 'sunday' },
        {
          about: 'Sunday',
          before: { amount },
          findResult: async (before) => {
            if (before.amount === undefined) return 'cannot_tell';
            return visits.length > before.amount ? { id: 'record' } : undefined;
          },
        },
      )
      .catch(isAlreadyExplained);
  visits = ['an older one'];
  line = ['broken'];
  expect(await ask()).toBe(true);
  presses = ['more'];
  line = ['answer lost'];
  // Today's amount may already include the first request, so the stored one counts.
  expect(await ask(1)).toEqual({ id: 'record' });
  expect([asked, visits.length]).toEqual([Array(2).fill('Sunday: send_again'), 2]);
});

test('if the app was closed during a write, the next press checks for it', async () => {
  line = [];
  let kept = '';
  const answering = globalThis.fetch as () => Promise<Response>;
  globalThis.fetch = async () => {
    kept = onPhone;
    return answering();
  };
  await book(0);
  onPhone = kept;
  expect(await book(0)).toEqual({ id: 'record' });
  expect(visits).toHaveLength(1);
  // The request never arrived, and the phone's clock was ahead.
  visits = [];
  onPhone = kept.replace(/"since":\d/, '"since":9');
  expect(await book(0, 30_000)).toEqual({ id: 'answer' });
});

test('asks before it sends again if no record shows the outcome', async () => {
  const ask = () =>
    client
      .post('/visits', { when: 'friday' }, { findResult: 'cannot_tell', about: 'Friday' })
      .catch(isAlreadyExplained);
  line = ['answer lost'];
  expect(await ask()).toBe(true);
  expect(await ask()).toBe(true);
  expect(visits).toHaveLength(1);
  presses = ['more'];
  expect(await ask()).toEqual({ id: 'answer' });
  line = ['broken'];
  presses = ['more'];
  expect(await ask()).toEqual({ id: 'answer' });
  expect(visits).toHaveLength(3);
  line = ['says no'];
  expect(await ask()).toBe(false);
  expect(asked).toHaveLength(4);
});

test('sends an "auto_retry" write once more if its response is lost', async () => {
  const ends = (write: Promise<unknown>) => write.catch(() => 'failed');
  line = ['answer lost'];
  expect(await ends(client.put('/name'))).toEqual({ id: 'answer' });
  line = ['broken', 'broken'];
  expect(await ends(client.put('/name'))).toBe('failed');
  for (const how of ['refused', 'overloaded'] as const) {
    line = [how];
    expect(await ends(client.put('/name'))).toBe('failed');
  }
  line = ['answer lost'];
  expect(await ends(client.post('/greetings'))).toBe('failed');

  visits = [];
  const findResult = async () => (visits.length > 0 ? { id: 'record' } : undefined);
  line = ['broken'];
  expect(await client.put('/name', undefined, { findResult, about: 'Your name' })).toEqual({ id: 'answer' });
  line = ['answer lost'];
  expect(await client.put('/name', undefined, { findResult, about: 'Your name' })).toEqual({ id: 'record' });
  expect(visits).toHaveLength(2);
});

test('does not compile without a `findResult`', () => {
  // @ts-expect-error A "once" write needs a `findResult`.
  const wrong = () => client.post('/visits', { when: 'friday' });
  const right = () => client.put('/name');
  expect([wrong, right]).toHaveLength(2);
});
