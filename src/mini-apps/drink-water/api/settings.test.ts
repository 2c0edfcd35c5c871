import { settingsQuery } from './settings';

jest.mock('@/health/healthUser', () => ({ getHealthUser: () => 'mali' }));
jest.mock('@/platform/storage/fastKeyValueStore', () => ({
  fastKeyValueStore: { getBoolean: () => undefined, getString: () => undefined, set: () => {} },
}));

test.each([
  [
    'left out once',
    [{ success: true }, { success: true, settings: { userId: 'mali', recommendedDailyMl: 3000 } }],
    3000,
  ],
  ['never saved', [{ success: true }, { success: true }], undefined],
])('the goal of somebody whose settings are %s', async (_, answers, goal) => {
  globalThis.fetch = async () => Response.json(answers.shift());
  const settings = await settingsQuery('mali').queryFn({ signal: new AbortController().signal });
  expect(settings?.recommendedDailyMl).toBe(goal);
});
