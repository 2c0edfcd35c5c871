/*
 * Checks when a splash is due, with the real rules on top of a mocked phone storage. Each case
 * fills the storage, prepares a splash at a fixed time and looks at whether one comes back.
 * Preparing doesn't count a showing, so the tests of the daily cap call `countShowing` themselves,
 * as the splash does when it opens.
 */
import type { SplashScreenSchema } from '@/api/home/splashSchemas';
import { mockPhone } from '@/api/testing/mockPhone';

const MORNING = new Date('2026-03-02T05:00:00Z');
const minutes = (count: number) => count * 60_000;

const splash = (fields: Partial<SplashScreenSchema> = {}): SplashScreenSchema => ({
  id: 1,
  type: 'splash_screen',
  image_url: 'https://tavoro.test/1.png',
  section_id: 'period_tracker',
  ...fields,
});

/**
 * The modules are required here, after the phone is mocked, and not imported at the top, because
 * they set up their stored records as they load.
 */
const start = (stored: Record<string, string> = {}) => {
  mockPhone({ stored });
  const splashes: typeof import('./splashes') = require('./splashes');
  const { countShowing }: typeof import('./frequency') = require('./frequency');
  return { ...splashes, countShowing };
};

beforeEach(() => {
  // The clock stands still, so the day and the pauses are exact. The functions in the list stay
  // real, since awaited code may depend on them and would otherwise hang.
  jest.useFakeTimers({ now: MORNING, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['is shown once a day without a cap', undefined, [true, false]],
  ['is shown up to its daily cap', 2, [true, true, false]],
  ['is never shown with a cap of 0', 0, [false]],
])('the advertisement %s', async (_, daily_cap, days) => {
  const { prepareMainSplash, countShowing } = start();
  // The entries are attempts on the same day. With a cap of 2 the counts before them are 0, 1 and
  // 2, so the third is refused.
  for (const isDue of days) {
    const showing = await prepareMainSplash(splash({ daily_cap }));
    expect(Boolean(showing)).toBe(isDue);
    if (showing) await countShowing(showing.key);
  }
  // One second into the next UTC day the count starts from 0 again, and only a cap of 0 still
  // refuses.
  jest.setSystemTime(new Date('2026-03-03T00:00:01Z'));
  expect(Boolean(await prepareMainSplash(splash({ daily_cap })))).toBe(daily_cap !== 0);
});

/**
 * Five earlier opens make the next one the sixth, well past the single one that is free of
 * splashes.
 */
const USED = { 'splash:globalMiniAppOpens': '5' };
/**
 * Five minutes are 300 seconds, so a pause of 600 still holds and one of 240 is over.
 */
const justNow = { 'splash:lastShown': String(MORNING.getTime() - minutes(5)) };
const own = splash();
/**
 * The cast lets the same slots stand in for a response with or without `data`.
 */
const slots = { period_tracker: own } as never;

test.each([
  ['isn’t shown before the first opened tool', {}, { data: slots }, false],
  ['is shown from the second opened tool on', { 'splash:globalMiniAppOpens': '1' }, { data: slots }, true],
  ['is found without the `data` around them', USED, slots, true],
  ['is found in a list', USED, { data: [splash({ section_id: 'ehr_analyzer' }), own] }, true],
  ['isn’t replaced by the splash of another tool', USED, { data: [splash({ section_id: 'ehr_analyzer' })] }, false],
  [
    'isn’t shown during the pause after another splash',
    { ...USED, ...justNow },
    { data: slots, meta: { global_cooldown_seconds: 600 } },
    false,
  ],
  ['is shown after the pause', { ...USED, ...justNow }, { data: slots, meta: { global_cooldown_seconds: 240 } }, true],
  [
    'is shown if the phone’s clock was set back',
    { ...USED, 'splash:lastShown': String(MORNING.getTime() + minutes(90)) },
    { data: slots, meta: { global_cooldown_seconds: 600 } },
    true,
  ],
  [
    'is shown if the stored counts are damaged',
    { ...USED, 'splash:dailyCounts': '{"2026-03-02":' },
    { data: slots },
    true,
  ],
  ['isn’t shown without a response', USED, undefined, false],
])('a tool’s splash %s', async (_, stored, screens, isDue) => {
  // Preparing counts as an opened tool too. With nothing stored this is the first open and no
  // splash comes, while a stored 1 makes it the second.
  const { prepareToolSplash } = start(stored);
  expect((await prepareToolSplash(screens, 'period_tracker'))?.splash).toEqual(isDue ? own : undefined);
});
