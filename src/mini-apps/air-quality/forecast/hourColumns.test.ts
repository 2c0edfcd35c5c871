import { hourColumns } from './hourColumns';

/** In the phone's time zone. */
const at = (day: number, hour: number, minute = 0) => new Date(2024, 4, day, hour, minute).toISOString();

const now = { time: at(1, 22, 10), aqi: 70 };

test('starts with the current hour, and labels the first hour of a new day', () => {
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

test('shows the current hour and at most 47 hours of the forecast', () => {
  const hours = Array.from({ length: 60 }, (_, index) => ({ time: at(2, index), aqi: index }));
  const columns = hourColumns(hours, now);
  expect(columns).toHaveLength(48);
  expect(columns.at(-1)?.hour.aqi).toBe(46);
});

test('starts with the forecast if the current air quality is unknown', () => {
  const hours = Array.from({ length: 60 }, (_, index) => ({ time: at(2, index), aqi: index }));
  const columns = hourColumns(hours, { time: now.time });
  expect(columns).toHaveLength(48);
  expect(columns[0]).toMatchObject({ isNow: false, time: '00:00', hour: { aqi: 0 } });
});
