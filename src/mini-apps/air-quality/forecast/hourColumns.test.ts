import { hourColumns } from './hourColumns';

/** In the phone's time zone. */
const at = (day: number, hour: number, minute = 0) => new Date(2024, 4, day, hour, minute).toISOString();

const now = { time: at(1, 22, 10), aqi: 70 };

test('the strip begins with now; a new day is marked where it begins, and only there', () => {
  const hours = [at(1, 22), at(1, 23, 30), at(2, 0), 'soon', at(2, 2)].map((time) => ({ time }));
  expect(hourColumns(hours, now).map(({ time, newDay }) => [time, newDay])).toEqual([
    ['22:00', undefined],
    ['22:00', undefined],
    ['23:00', undefined],
    ['00:00', 'Thu'],
    ['--:--', undefined],
    ['02:00', undefined],
  ]);
});

test('it shows now and 47 hours of what came', () => {
  const hours = Array.from({ length: 60 }, (_, index) => ({ time: at(2, index), aqi: index }));
  const columns = hourColumns(hours, now);
  expect(columns).toHaveLength(48);
  expect(columns.at(-1)?.hour.aqi).toBe(46);
});

test('where the index wasn’t measured it begins with the first hour', () => {
  const hours = Array.from({ length: 60 }, (_, index) => ({ time: at(2, index), aqi: index }));
  const columns = hourColumns(hours, { time: now.time });
  expect(columns).toHaveLength(48);
  expect(columns[0]).toMatchObject({ isNow: false, time: '00:00', hour: { aqi: 0 } });
});
