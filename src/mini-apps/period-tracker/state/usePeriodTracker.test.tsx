import { type MockMarketplace, MockRefusal, mockPhone } from '@/api/testing/mockPhone';
import { renderQueryHook } from '@/api/testing/renderQueryHook';
import type { PeriodEntry } from '../api/endpoints';

const entry = (id: string, fields: Partial<PeriodEntry> = {}): PeriodEntry => ({
  id,
  userId: 'phone',
  date: '2026-03-09',
  type: 'period',
  isPrediction: false,
  createdAt: '2026-03-09T02:00:00.000Z',
  updatedAt: '2026-03-09T02:00:00.000Z',
  ...fields,
});

const openTracker = async (marketplace: MockMarketplace) => {
  const phone = mockPhone({ stored: { device_session: '{"id":"phone"}' }, marketplace });
  const { useHealthUser }: typeof import('@/mini-app-shared/healthUser') = require('@/mini-app-shared/healthUser');
  await renderQueryHook(useHealthUser);
  const { usePeriodTracker }: typeof import('./usePeriodTracker') = require('./usePeriodTracker');
  const screen = await renderQueryHook(() => usePeriodTracker('phone'));
  type Tracker = ReturnType<typeof usePeriodTracker>;
  const during = (work: (tracker: Tracker) => unknown) => {
    const tracker = screen.last();
    return screen.during(() => work(tracker));
  };
  return { phone, screen, during, ids: () => screen.last().entries?.map(({ id }) => id) };
};

test('creates a profile for a new user, and shows seven examples until the first entry', async () => {
  const { phone, screen, during, ids } = await openTracker(({ method, path }) => {
    if (path.includes('/users/profile')) return new MockRefusal(404);
    if (method === 'POST' && path.endsWith('/entries')) return { success: true, entry: entry('own') };
    return { success: true, entries: [] };
  });
  const created = phone.requests.filter(({ path }) => path.endsWith('/users'));
  expect(created.map(({ body }) => body)).toEqual([
    {
      userId: 'phone',
      periodDuration: 5,
      cycleDuration: 28,
      hasCompletedOnboarding: false,
      periodRemindersEnabled: true,
      fertilityRemindersEnabled: false,
    },
  ]);
  expect(ids()).toHaveLength(7);
  expect(screen.last().isLoading).toBe(false);

  const asked = phone.requests.length;
  await during((tracker) => tracker.deleteEntry('example_3'));
  expect(ids()).toHaveLength(6);
  expect(phone.requests).toHaveLength(asked);

  await during((tracker) => tracker.createEntry({ date: '2026-03-09', type: 'period', comments: '' }));
  expect(ids()).toEqual(['own']);
  expect(phone.requests.at(-1)?.body).toEqual({ userId: 'phone', date: '2026-03-09', type: 'period' });
});

test('hides fulfilled predictions, and keeps the list if the service refuses a change', async () => {
  const predicted = { isPrediction: true, status: 'pending' } as const;
  const entries = [
    entry('met', predicted),
    entry('other kind', { ...predicted, type: 'pms' }),
    entry('other day', { ...predicted, date: '2026-03-10' }),
    entry('logged'),
  ];
  let refuses = true;
  const { screen, during, ids } = await openTracker(({ method }) =>
    method === 'GET' ? { success: true, profile: { userId: 'phone' }, entries } : { success: !refuses },
  );
  const shown = ['other kind', 'other day', 'logged'];
  expect(ids()).toEqual(shown);

  await expect(screen.last().deleteEntry('other day')).rejects.toThrow();
  await expect(screen.last().updateEntry('other day', { status: 'confirmed' })).rejects.toThrow();
  expect(ids()).toEqual(shown);

  refuses = false;
  await during((tracker) => tracker.deleteEntry('other day'));
  expect(ids()).toEqual(['other kind', 'logged']);
});

test('keeps entries if a refresh fails or brings no list, and rejects changes after another user signs in', async () => {
  let answer: unknown = { success: true, profile: { userId: 'phone' }, entries: [entry('logged')] };
  const { phone, screen, during, ids } = await openTracker(() => answer);
  for (const failed of [new MockRefusal(500), new MockRefusal(404), { success: true }]) {
    answer = failed;
    await during((tracker) => tracker.refreshEntries());
    expect(ids()).toEqual(['logged']);
    expect(screen.last()).toMatchObject({ isLoading: false, isRefreshing: false });
  }

  const { setAuthSessionState }: typeof import('@/api/session/authSession') = require('@/api/session/authSession');
  setAuthSessionState({ id: '7', isAuthorized: true });
  const asked = phone.requests.length;
  await expect(screen.last().deleteEntry('logged')).rejects.toThrow('User ID not available');
  expect(phone.requests).toHaveLength(asked);
});

test('doesn’t treat a failed load as an empty list, and loads again after a new entry', async () => {
  let isDown = true;
  const { screen, during, ids } = await openTracker(({ method, path }) => {
    if (path.includes('/users/profile')) return { success: true, profile: { userId: 'phone' } };
    if (method === 'POST') return { success: true, entry: entry('new') };
    return isDown ? { success: false } : { success: true, entries: [entry('old'), entry('new')] };
  });
  expect(screen.last()).toMatchObject({ entries: undefined, isLoading: false });
  isDown = false;
  await during((tracker) => tracker.createEntry({ date: '2026-03-09', type: 'period' }));
  expect(ids()).toEqual(['old', 'new']);

  // The entries stay on the screen while they are loaded again.
  const { queryClient }: typeof import('@/api/queryClient') = require('@/api/queryClient');
  const drawn = await during(() => queryClient.refetchQueries());
  expect(drawn.filter(({ isLoading }) => isLoading)).toEqual([]);
});

test('saves a comment and the cycle only once if the responses are lost', async () => {
  let entries = [entry('logged')];
  const profile = { periodDuration: 5, cycleDuration: 28 };
  const { phone, screen, during, ids } = await openTracker(({ method, path, body }) => {
    if (method === 'GET') return { success: true, profile, entries };
    if (path.includes('/users/profile')) Object.assign(profile, body);
    else if (path.includes('/entries/')) entries = [{ ...entry('logged'), ...(body as object) }];
    else entries = [...entries, entry('foreseen', { date: '2026-04-06', isPrediction: true, status: 'pending' })];
    throw new TypeError('Network request failed');
  });
  await during((tracker) => tracker.updateEntry('logged', { comments: 'Cramps' }));
  expect(screen.last().entries?.[0]?.comments).toBe('Cramps');

  const { useSaveCycle }: typeof import('../setup/useSaveCycle') = require('../setup/useSaveCycle');
  const cycle = await renderQueryHook(() => useSaveCycle(screen.last()));
  const facts = { lastPeriodStart: '2026-03-09', periodDuration: 4, cycleDuration: 28 };
  await during(() => cycle.last()(facts));
  expect(ids()).toEqual(['logged', 'foreseen']);
  expect(profile).toMatchObject(facts);
  expect(phone.requests.filter(({ method }) => method !== 'GET')).toHaveLength(3);
});
