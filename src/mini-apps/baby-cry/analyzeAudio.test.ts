import { MockRefusal, mockPhone } from '@/api/testing/mockPhone';
import { renderQueryHook } from '@/api/testing/renderQueryHook';

const recording = { audioData: 'UklGRg==', duration: 16 };
const paid = { success: true, canProceed: true, creditsRemaining: 4 };
const result = { dominantType: 'hungry', confidence: 0.87 };

const wait = globalThis.setTimeout;
beforeEach(() => {
  // Skips the pause before the second try.
  const hurry = (act: () => void, pause = 0) => wait(act, pause === 5000 ? 0 : pause);
  jest.spyOn(globalThis, 'setTimeout').mockImplementation(hurry as typeof setTimeout);
});

/** Starts the app. After `jest.resetModules()` this is a restart. */
const start = async () => {
  require('@/app/texts');
  const { useHealthUser }: typeof import('@/mini-app-shared/healthUser') = require('@/mini-app-shared/healthUser');
  const { useCreditAccount }: typeof import('./useCreditAccount') = require('./useCreditAccount');
  const { analyzeAudio }: typeof import('./analyzeAudio') = require('./analyzeAudio');
  const { createLookup }: typeof import('@/base/texts/lookup') = require('@/base/texts/lookup');
  let account: ReturnType<typeof useCreditAccount> | undefined;
  const screen = await renderQueryHook(() => {
    useHealthUser();
    account = useCreditAccount('phone');
  });
  const analyzeOne = async () => {
    let outcome: unknown;
    await screen.during(async () => {
      outcome = await analyzeAudio('phone', recording, createLookup('en'));
    });
    return outcome;
  };
  return { account: () => account, analyzeOne };
};

/** Analyses a cry for a user with 5 credits. `left` is their number after the payment. */
const analyse = async (credit: unknown, analysis: unknown, left = 4) => {
  const answers: Record<string, unknown> = {
    '/checkCreditsBabyCry': () => {
      const isTaken = phone.requests.some(({ path }) => path === '/creditIntegrationBabyCry');
      return { success: true, credits: isTaken ? left : 5, dailyAnalysisCount: 1 };
    },
    '/generateReferralLinkBabyCry': { success: true, referralLink: 'https://friends.test/a' },
    '/creditIntegrationBabyCry': credit,
    '/analyzeBabyCry': analysis,
  };
  const phone = mockPhone({
    stored: { device_session: '{"id":"phone"}' },
    marketplace: ({ path }) => {
      const answer = answers[path];
      return typeof answer === 'function' ? answer() : answer;
    },
  });
  const { account, analyzeOne } = await start();
  expect(account()).toMatchObject({ credits: 5, dailyUsageCount: 1, referral: { link: 'https://friends.test/a' } });
  const outcome = await analyzeOne();
  const sent = phone.requests.filter(({ path }) => path === '/analyzeBabyCry').map(({ body }) => body);
  return { phone, outcome, sent, credits: account()?.credits };
};

/** Loses the first answer. After that it returns `answer`. */
const loseFirst = (answer: unknown) => {
  let isLost = true;
  return () => {
    if (!isLost) return answer;
    isLost = false;
    throw new TypeError('Network request failed');
  };
};

const sent = [{ ...recording, userId: 'phone', language: 'en' }];
const tryAgain = { problem: 'Please try again or check your internet connection.' };

test.each([
  ['success', paid, { success: true, result }, { outcome: { result }, sent, credits: 4 }],
  [
    'no credits left',
    { success: false, canProceed: false, creditsRemaining: 0 },
    {},
    { outcome: { problem: 'No credits remaining' }, sent: [], credits: 0 },
  ],
  [
    'the payment isn’t confirmed',
    { success: true },
    {},
    { outcome: { problem: 'No credits remaining' }, sent: [], credits: 5 },
  ],
  [
    'no baby cry is detected',
    paid,
    { success: false, notBabyCry: true },
    { outcome: { problem: expect.stringContaining("doesn't sound like baby crying") }, sent, credits: 4 },
  ],
  [
    'the service sends an error message',
    paid,
    { success: false, error: 'Too quiet' },
    { outcome: { problem: 'Too quiet' }, sent, credits: 4 },
  ],
  ['the result is missing', paid, { success: true }, { outcome: tryAgain, sent, credits: 4 }],
  ['the service fails', paid, new MockRefusal(500), { outcome: tryAgain, sent: [...sent, ...sent], credits: 4 }],
  [
    'the response to the payment is lost',
    loseFirst(paid),
    { success: true, result },
    { outcome: { result }, sent, credits: 4 },
  ],
  [
    'the first response to the recording is lost',
    paid,
    loseFirst({ success: true, result }),
    { outcome: { result }, sent: [...sent, ...sent], credits: 4 },
  ],
])('analyses a cry: %s', async (_, credit, analysis, expected) => {
  expect(await analyse(credit, analysis)).toMatchObject(expected);
});

test('doesn’t charge again after a lost response if invited friends have added credits', async () => {
  const analysed = await analyse(loseFirst(paid), { success: true, result }, 9);
  expect(analysed).toMatchObject({ outcome: { result }, sent, credits: 9 });
});

test('doesn’t charge for the next analysis if the last one failed, even after a restart', async () => {
  let isWell = false;
  const { phone } = await analyse(paid, () => (isWell ? { success: true, result } : new MockRefusal(500)));
  isWell = true;
  jest.resetModules();
  const { analyzeOne } = await start();
  expect(await analyzeOne()).toEqual({ result });
  await analyzeOne();
  expect(phone.requests.filter(({ path }) => path === '/creditIntegrationBabyCry')).toHaveLength(2);
});
