import { mockPhone } from '@/api/testing/mockPhone';
import { renderQueryHook } from '@/api/testing/renderQueryHook';

/** 90 meals, one an hour, the oldest first. */
const MEALS = Array.from({ length: 90 }, (_, hour) => ({
  id: `${hour}`,
  timestamp: new Date(Date.UTC(2026, 2, 1, hour)).toISOString(),
}));

test.each([
  ['newest', [...MEALS].reverse(), 1],
  ['oldest', MEALS, 4],
])('reports on the latest meals, and loads no more of the list than necessary: %s first', async (_, all, reads) => {
  const phone = mockPhone({
    marketplace: ({ method, path }) => {
      if (method === 'POST') return { report: {} };
      if (path.includes('daily-totals')) return {};
      const start = all.findIndex(({ id }) => id === new URL(path, 'http://box').searchParams.get('lastDocId')) + 1;
      return { meals: all.slice(start, start + 30) };
    },
  });
  require('@/app/texts');
  jest.doMock('@/platform/haptics/triggerHaptic', () => ({ triggerHaptic: () => {} }));
  const { useDietReport }: typeof import('./useDietReport') = require('./useDietReport');
  const screen = await renderQueryHook(() => useDietReport('mali', { chartData: [], selectedMacro: 'calories' }));
  const { generate } = screen.last();
  await screen.during(generate);
  expect(phone.requests.filter(({ path }) => path.includes('lastDocId'))).toHaveLength(reads);
  expect(phone.requests.at(-1)?.body).toMatchObject({ recentMeals: MEALS.slice(-30).reverse() });
});
