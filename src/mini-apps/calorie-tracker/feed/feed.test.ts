import type { ListedMeal } from '../api/calorieTrackerApiClient';
import { DAY_HEIGHT, dayAt, feedRows, MEAL_HEIGHT, newestOffset } from './feedRows';
import { type FeedStep, feedStep, shouldFetchMore } from './feedStep';
import { groupMealsByDate } from './mealDays';

const meal = (id: string, timestamp: string) => ({ id, timestamp }) as ListedMeal;

/** In the server's order. The times are in the phone's time zone. */
const MEALS = [
  meal('lunch', '2026-03-09T12:00:00'),
  meal('snack', '2026-03-09T12:00:00'),
  meal('midnight', new Date(2026, 2, 9, 0, 30).toISOString()),
  meal('nobody knows when', ' '),
  meal('broken', 'noon'),
  meal('yesterday', '2026-03-08T23:59:00'),
];

test('groups meals by local day, oldest first, and omits those without a valid time', () => {
  const days = groupMealsByDate(MEALS).map(({ day, meals }) => [day, ...meals.map((one) => one.meal.id)]);
  expect(days).toEqual([
    ['2026-03-08', 'yesterday'],
    ['2026-03-09', 'midnight', 'lunch', 'snack'],
  ]);
});

test('finds the offset of the newest meal, and the day at the top of the screen', () => {
  const rows = feedRows(groupMealsByDate(MEALS), 500);
  const secondDay = DAY_HEIGHT + MEAL_HEIGHT;
  expect(newestOffset(rows)).toBe(secondDay + 2 * MEAL_HEIGHT);
  expect(rows.at(-1)).toMatchObject({ kind: 'fact', top: secondDay + DAY_HEIGHT + 3 * MEAL_HEIGHT, height: 500 });
  const window = 300;
  const end = newestOffset(rows) + DAY_HEIGHT + MEAL_HEIGHT + 500 - window;
  expect([0, secondDay - MEAL_HEIGHT, secondDay - 5, end].map((offset) => dayAt(rows, offset, window))).toEqual([
    '2026-03-08',
    '2026-03-08',
    '2026-03-09',
    '2026-03-09',
  ]);
  // A list that fits on the screen is at its end, too.
  expect(dayAt(rows, 0, 2000)).toBe('2026-03-09');
  expect([newestOffset([]), dayAt([], 0, 300)]).toEqual([0, undefined]);
});

const READ = { data: { pages: [] }, isFetching: false, isError: false, hasNextPage: false };
const BUSY = { ...READ, isFetching: true };
const MORE = { ...READ, hasNextPage: true };
const LOST = { ...MORE, isError: true };

test.each<[string, FeedStep, Parameters<typeof shouldFetchMore>[0], FeedStep]>([
  ['keeps reading while the first page is loading', 'reading', { ...BUSY, data: undefined }, 'reading'],
  ['keeps reading before the first request', 'reading', { ...READ, data: undefined }, 'reading'],
  ['keeps reading if there is another page', 'reading', MORE, 'reading'],
  ['places the list once all pages are loaded', 'reading', READ, 'placing'],
  ['keeps placing until the list has scrolled to the newest meal', 'placing', READ, 'placing'],
  ['reads again when a meal is added', 'shown', BUSY, 'reading'],
  ['keeps refreshing while a page is loading', 'refreshing', BUSY, 'refreshing'],
  ['keeps refreshing if there is another page', 'refreshing', MORE, 'refreshing'],
  ['shows the list after a refresh', 'refreshing', READ, 'shown'],
  ['fails if the first page fails', 'reading', { ...LOST, data: undefined, hasNextPage: false }, 'failed'],
  ['reads again on a retry', 'failed', { ...BUSY, data: undefined }, 'reading'],
  ['places the loaded meals if a later page fails', 'reading', LOST, 'placing'],
])('%s', (_, before, query, step) => {
  expect(feedStep(before, query, true)).toBe(step);
});

test('skips placing without a list, and loads no further page after an error', () => {
  expect(feedStep('reading', READ, false)).toBe('shown');
  expect([READ, MORE, { ...MORE, isFetching: true }, LOST].map(shouldFetchMore)).toEqual([false, true, false, false]);
});
