import { cycleOf, predict } from './predict';

test('predicts the next periods, and the ovulation, fertile and PMS days before them', () => {
  const cycle = { lastPeriodStart: '2026-03-01', periodDuration: 6, cycleDuration: 30 };
  const days = predict(cycle, '2026-03-04', 90);
  const of = (type: string) => days.filter((day) => day.type === type).map(({ date }) => date);
  expect(of('period').slice(0, 4)).toEqual(['2026-03-04', '2026-03-05', '2026-03-06', '2026-03-31']);
  expect(of('ovulation')).toEqual(['2026-03-17', '2026-04-16', '2026-05-16']);
  expect(of('fertile').slice(0, 6)).toContain('2026-03-18');
  expect(of('pms').slice(0, 4)).toEqual(['2026-03-27', '2026-03-28', '2026-03-29', '2026-03-30']);
  expect(days.at(-1)?.date).toBe('2026-06-01');
  expect(days.filter(({ isPeriodStart }) => isPeriodStart)).toHaveLength(3);
});

test('calculates the cycle from three period starts, but not from two', () => {
  expect(cycleOf(['2026-01-29', '2026-01-01', '2026-01-29'], 5)).toBeUndefined();
  expect(cycleOf(['2026-02-28', '2026-01-29', '2026-01-01'], 5)).toEqual({
    lastPeriodStart: '2026-02-28',
    periodDuration: 5,
    cycleDuration: 29,
  });
});
