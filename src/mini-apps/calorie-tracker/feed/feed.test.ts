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

test('meals stand under their local day, the newest at the end', () => {
  const days = groupMealsByDate(MEALS).map(({ day, meals }) => [day, ...meals.map((one) => one.meal.id)]);
  expect(days).toEqual([
    ['2026-03-08', 'yesterday'],
    ['2026-03-09', 'midnight', 'lunch', 'snack'],
  ]);
});

test('the list knows where the newest meal stands, and which day is at the top', () => {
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
  ['the first page is on its way', 'reading', { ...BUSY, data: undefined }, 'reading'],
  ['nothing has been asked yet', 'reading', { ...READ, data: undefined }, 'reading'],
  ['there is another page', 'reading', MORE, 'reading'],
  ['all is there', 'reading', READ, 'placing'],
  ['the list goes to the newest meal', 'placing', READ, 'placing'],
  ['a meal was added', 'shown', BUSY, 'reading'],
  ['the person has pulled the list down', 'refreshing', BUSY, 'refreshing'],
  ['there is another page then', 'refreshing', MORE, 'refreshing'],
  ['that is done', 'refreshing', READ, 'shown'],
  ['the first page failed', 'reading', { ...LOST, data: undefined, hasNextPage: false }, 'failed'],
  ['it is tried again', 'failed', { ...BUSY, data: undefined }, 'reading'],
  ['a later page failed: what came is shown', 'reading', LOST, 'placing'],
])('%s', (_, before, query, step) => {
  expect(feedStep(before, query, true)).toBe(step);
});

test('without a list there is nothing to be placed, and after a failure nobody asks on by themselves', () => {
  expect(feedStep('reading', READ, false)).toBe('shown');
  expect([READ, MORE, { ...MORE, isFetching: true }, LOST].map(shouldFetchMore)).toEqual([false, true, false, false]);
});
