import type { ListedMeal } from '../api/calorieClient';
import { DAY_HEIGHT, dayAt, feedRows, MEAL_HEIGHT, newestOffset } from './feedRows';
import { feedStep } from './feedStep';
import { groupByDay } from './mealDays';

const meal = (id: string, timestamp: string) => ({ id, timestamp }) as ListedMeal;

/** As the server sends them, with moments of the phone's own time zone. */
const MEALS = [
  meal('lunch', '2026-03-09T12:00:00'),
  meal('snack', '2026-03-09T12:00:00'),
  meal('midnight', new Date(2026, 2, 9, 0, 30).toISOString()),
  meal('nobody knows when', ' '),
  meal('broken', 'noon'),
  meal('yesterday', '2026-03-08T23:59:00'),
];

test('meals stand under their local day, the newest at the end', () => {
  const days = groupByDay(MEALS).map(({ day, meals }) => [day, ...meals.map((one) => one.meal.id)]);
  expect(days).toEqual([
    ['2026-03-08', 'yesterday'],
    ['2026-03-09', 'midnight', 'lunch', 'snack'],
  ]);
});

test('the list knows where the newest meal stands, and which day is at the top', () => {
  const rows = feedRows(groupByDay(MEALS), 500);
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
  // A window that shows everything is at the end, too.
  expect(dayAt(rows, 0, 2000)).toBe('2026-03-09');
  expect([newestOffset([]), dayAt([], 0, 300)]).toEqual([0, undefined]);
});

const PAGES = { pages: [] };

test.each([
  ['the first page is on its way', { data: undefined, isFetching: true }, 'loading'],
  ['nothing has been asked yet', { data: undefined }, 'loading'],
  ['there may be more', { hasNextPage: true }, 'next'],
  ['the next page is on its way', { hasNextPage: true, isFetching: true }, 'loading'],
  ['all is there', {}, 'complete'],
  ['the first page failed', { data: undefined, isError: true }, 'failed'],
  ['a later page failed: nobody asks on by themselves', { hasNextPage: true, isError: true }, 'incomplete'],
  ['it is tried again', { hasNextPage: true, isError: true, isFetching: true }, 'loading'],
])('%s', (_, query, step) => {
  expect(feedStep({ data: PAGES, isFetching: false, isError: false, hasNextPage: false, ...query })).toBe(step);
});
