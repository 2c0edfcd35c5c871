import type { Station } from '../api/airQualityApiClient';
import { colorOf } from '../scale/bands';
import { boundsAround, formatAqi, mergeStations, parseAqi, sortWorstFirst } from './stations';

const station = (uid: Station['uid'], aqi: Station['aqi']): Station => ({
  uid,
  aqi,
  lat: 13,
  lon: 100,
  station: { name: `Station ${uid}` },
});

test('merges the stations of several searches, worst first and unknown ones last', () => {
  const first = mergeStations(new Map(), { status: 'ok', data: [station(1, 80), station(2, '-'), station(3, '85')] });
  const second = mergeStations(first, { status: 'ok', data: [station('1', 120), station(4, 85)] });
  expect(sortWorstFirst(second).map(({ uid, aqi }) => [uid, aqi])).toEqual([
    ['1', 120],
    [3, '85'],
    [4, 85],
    [2, '-'],
  ]);
  expect(mergeStations(second, { status: 'error', data: [station(9, 9)] })).toBe(second);
  expect(mergeStations(second, { status: 'ok' })).toBe(second);
  const nowhere = { ...station(9, 9), lat: undefined };
  expect(mergeStations(second, { status: 'ok', data: [nowhere] })).toEqual(second);
});

test.each<[aqi: Station['aqi'] | undefined, label: string, color: string]>([
  ['-', '?', '#999999'],
  [undefined, '?', '#999999'],
  ['85', '85', '#FFD54F'],
  [101, '101', '#FF9800'],
])('the label and colour of a station with the value %p', (aqi, label, color) => {
  expect([formatAqi(aqi), colorOf(parseAqi(aqi))]).toEqual([label, color]);
});

test.each([
  [0.05, 0.1],
  [0.3, 0.6],
  [1, 2],
  [40, 2],
])('a map %d degrees high is searched %d degrees to each side', (latitudeDelta, reach) => {
  const box = boundsAround({ latitude: 10, longitude: 100, latitudeDelta });
  expect(box).toEqual({ NElat: 10 + reach, NElon: 100 + reach, SWlat: 10 - reach, SWlon: 100 - reach });
});
