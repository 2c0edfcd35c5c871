import { createLookup } from '@/base/texts/lookup';
import { bangkokDay, nextBangkokDay } from './bangkokDay';
import { getHydrationLevel } from './hydrationLevel';
import { dailyGoal, intakeOn, progressPercent } from './progress';

test.each([
  [0, 1],
  [490, 2],
  [1489, 3],
  [1490, 4],
  [1989, 4],
  [1990, 5],
  [5000, 5],
])('the fill level for %d ml of the default goal is %d', (drunk, fill) => {
  const percent = progressPercent(drunk, dailyGoal(null));
  expect(getHydrationLevel(percent, createLookup('en'))).toMatchObject({ fill });
});

test('rounds half a percent up', () => {
  expect([2050, 2070].map((drunk) => progressPercent(drunk, 2000))).toEqual([103, 104]);
});

test('uses the goal from the service, or else the default', () => {
  expect(dailyGoal({ userId: 'mali', recommendedDailyMl: 2450 })).toBe(2450);
  expect(dailyGoal({ userId: 'mali', recommendedDailyMl: 0 })).toBe(2000);
});

test('starts a new day at midnight in Bangkok, wherever the phone is', () => {
  const lateEvening = new Date('2026-03-09T23:59:00+07:00');
  const midnight = new Date('2026-03-10T00:00:00+07:00');
  expect(nextBangkokDay(lateEvening)).toEqual(midnight);
  expect([lateEvening, midnight].map(bangkokDay)).toEqual(['2026-03-09', '2026-03-10']);
  const total = { date: '2026-03-09', totalMl: 2100, logCount: 6, userId: 'mali' };
  expect([intakeOn('2026-03-09', total), intakeOn('2026-03-10', total)]).toEqual([2100, 0]);
});
