import { settingsQuery } from './settings';

jest.mock('@/mini-app-shared/healthUser', () => ({ getHealthUser: () => 'mali' }));
jest.mock('@/platform/storage/fastKeyValueStore', () => ({
  fastKeyValueStore: { getBoolean: () => undefined, getString: () => undefined, set: () => {} },
}));

test.each([
  [
    'the second one has them',
    [{ success: true }, { success: true, settings: { userId: 'mali', recommendedDailyMl: 3000 } }],
    3000,
  ],
  ['the second one lacks them, too', [{ success: true }, { success: true }], undefined],
])('repeats the request once if the response lacks the settings: %s', async (_, answers, goal) => {
  globalThis.fetch = async () => Response.json(answers.shift());
  const settings = await settingsQuery('mali').queryFn({ signal: new AbortController().signal });
  expect(settings?.recommendedDailyMl).toBe(goal);
});
