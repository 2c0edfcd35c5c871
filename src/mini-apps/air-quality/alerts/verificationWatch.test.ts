import { createVerificationWatch, type Verification } from './verificationWatch';

const NOT_YET: Verification = { success: true, isVerified: false };
const VERIFIED: Verification = { success: true, isVerified: true, contact: '0812345678' };
const REFUSED: Verification = { success: false, isVerified: true };

/** "lost" is a check that fails. A number delays the answer by so many milliseconds. */
type Answer = Verification | 'lost' | [Verification, number];

const INTERVAL = 5000;

/** Watches a service that gives these answers, and then repeats the last one. `reported` lists what the watch reports. */
const watching = (...answers: Answer[]) => {
  const reported: string[] = [];
  const check = jest.fn(async () => {
    const answer = (answers.length > 1 ? answers.shift() : answers[0]) ?? NOT_YET;
    if (answer === 'lost') throw Object.assign(new Error('No line'), { name: 'AbortError' });
    if (!Array.isArray(answer)) return answer;
    await new Promise((done) => setTimeout(done, answer[1]));
    return answer[0];
  });
  const watch = createVerificationWatch({
    check,
    onVerified: (contact, isReturn) => reported.push(`${contact}${isReturn ? ' on return' : ''}`),
    onTimeout: () => reported.push('timeout'),
    interval: INTERVAL,
    attempts: 4,
  });
  return { watch, reported, check };
};

const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string, Answer[], number, string[], number]>([
  ['reports a link that is opened at once', [VERIFIED], 0, ['0812345678'], 1],
  ['reports a link that is opened after a while', [NOT_YET, NOT_YET, VERIFIED], 60_000, ['0812345678'], 3],
  ['reports the entered number if the response has none', [{ ...VERIFIED, contact: undefined }], 0, ['081'], 1],
  ['times out if the link is never opened', [NOT_YET], 60_000, ['timeout'], 4],
  ['times out if all checks are refused', [REFUSED], 60_000, ['timeout'], 4],
  ['doesn’t time out while offline', ['lost'], 49_999, [], 10],
  [
    'reports once if two responses arrive at the same time',
    [
      [VERIFIED, 7000],
      [VERIFIED, 2000],
    ],
    60_000,
    ['0812345678'],
    2,
  ],
  [
    'reports a late response even after the timeout',
    [NOT_YET, NOT_YET, [VERIFIED, 9000], NOT_YET],
    60_000,
    ['timeout', '0812345678'],
    4,
  ],
])('%s', async (_, answers, time, expected, checks) => {
  const { watch, reported, check } = watching(...answers);
  watch.start('081');
  await pass(time);
  expect(reported).toEqual(expected);
  expect(check).toHaveBeenCalledTimes(checks);
});

test('checks a second after the user returns to the app, and then starts a new round', async () => {
  const { watch, reported, check } = watching(NOT_YET);
  watch.start('081');
  await pass(3 * INTERVAL - 1);
  watch.checkReturned();
  await pass(999);
  expect(check).toHaveBeenCalledTimes(3);
  await pass(1);
  // The check on return, and the first one of the new round.
  expect(check).toHaveBeenCalledTimes(5);
  await pass(3 * INTERVAL);
  expect(check).toHaveBeenCalledTimes(8);
  expect(reported).toEqual(['timeout']);
});

test.each<[string, Answer, string[], number]>([
  ['verified', VERIFIED, ['0812345678 on return'], 2],
  ['refused', REFUSED, [], 2],
  ['lost', 'lost', [], 2],
])('checks once when the user returns to the app: %s', async (_, answer, expected, checks) => {
  const { watch, reported, check } = watching(NOT_YET, answer);
  watch.start('081');
  await pass(0);
  watch.checkReturned();
  await pass(60_000);
  expect(reported).toEqual(expected);
  expect(check).toHaveBeenCalledTimes(checks);
});

test('accepts a pending response after "pause", but not after "forget" or a new start', async () => {
  const paused = watching([VERIFIED, 100]);
  paused.watch.start('081');
  paused.watch.pause();
  const forgotten = watching([VERIFIED, 100]);
  forgotten.watch.start('081');
  forgotten.watch.forget();
  forgotten.watch.checkReturned();
  const restarted = watching([VERIFIED, 100], NOT_YET);
  restarted.watch.start('081');
  restarted.watch.start('089');
  await pass(4000);
  expect([paused.reported, forgotten.reported, restarted.reported]).toEqual([['0812345678'], [], []]);
  expect([paused.check, forgotten.check].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test.each<[string, Answer, string[]]>([
  ['opened', VERIFIED, ['0812345678']],
  ['not opened', NOT_YET, []],
])('checks once for a link that was sent before a restart: %s', async (_, answer, expected) => {
  const { watch, reported, check } = watching(answer);
  watch.resume('081');
  await pass(0);
  watch.checkReturned();
  await pass(60_000);
  expect(reported).toEqual(expected);
  expect(check).toHaveBeenCalledTimes(1);
});
