import '@/app/texts';
import { createLookup } from '@/base/texts/lookup';
import { calorieTrackerApiClient } from '../api/calorieTrackerApiClient';
import { defaultProfile, profileFigures, profileRules } from './profile';
import { calculateTargets } from './targets';
import { trendPoints } from './trendPoints';

const mockStored = new Map<string, string>();
jest.mock('@/platform/storage/keyValueStore', () => ({
  keyValueStore: {
    getItem: async (key: string) => mockStored.get(key) ?? null,
    setItem: async (key: string, text: string) => void mockStored.set(key, text),
  },
}));
jest.mock('../api/calorieTrackerApiClient', () => ({ calorieTrackerApiClient: { post: jest.fn() } }));

const i18n = createLookup('en');

test.each([
  ['weight', '70,5', undefined],
  ['weight', ' 12 ', undefined],
  ['weight', '70.', undefined],
  ['weight', '', 'Weight is required'],
  ['weight', '  ', 'Weight must be numeric'],
  ['weight', '1e3', 'Weight must be numeric'],
  ['weight', '-1', 'Weight must be numeric'],
  ['weight', '.5', 'Weight must be numeric'],
  ['weight', '0', 'Weight must be greater than zero'],
  ['workout_hours', '168', undefined],
  ['workout_hours', '168,5', 'Must contain no more than 168 characters'],
] as const)('the error for %s "%s" is %s', (field, typed, message) => {
  expect(profileRules(i18n)[field]?.(typed, defaultProfile(i18n))).toBe(message);
});

test('replaces empty fields and 0 by the default values', () => {
  const profile = { ...defaultProfile(i18n), weight: '70,5', workout_hours: '0', age: '', occupation: '' };
  expect(profileFigures(profile, i18n)).toEqual({
    gender: 'male',
    age: 30,
    weightKg: 70.5,
    heightCm: 170,
    occupation: 'Office worker',
    workoutHoursPerWeek: 3,
  });
});

test('ignores a late response to an older request for targets', async () => {
  const answers: ((targets: object) => void)[] = [];
  jest
    .mocked(calorieTrackerApiClient.post)
    .mockImplementation(() => new Promise((answer) => answers.push(answer)) as never);
  const figures = profileFigures(defaultProfile(i18n), i18n);
  const byItself = calculateTargets('mali', figures);
  const byMali = calculateTargets('mali', figures);
  answers[1]?.({ calories: 1900, sugar: null });
  await byMali;
  answers[0]?.({ calories: 2270 });
  await byItself;
  expect(mockStored.get('calorie_tracker_macros')).toBe('{"calories":1900,"sugar":null}');
});

test('returns a trend point for each of the last 14 days', () => {
  const now = new Date(2026, 2, 9, 15);
  const totals = { '2026-03-08': { carbs: 40.5 }, '2026-02-23': { carbs: 7 }, '2026-02-24': {} };
  const points = trendPoints(now, totals, 'carbs', i18n);
  expect(points).toHaveLength(14);
  expect(points[0]).toEqual({ date: '2026-02-24', formattedDate: 'Feb 24', value: null });
  expect(points.slice(-2)).toEqual([
    { date: '2026-03-08', formattedDate: 'Mar 8', value: 40.5 },
    { date: 'Today', formattedDate: 'Mar 9', value: 0 },
  ]);
});
