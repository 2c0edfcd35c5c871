import { metresBetween, minutesFor } from './distances';

const BANGKOK = { latitude: 13.7563, longitude: 100.5018 };

test.each([
  [{ latitude: 13.7563, longitude: 100.5068 }, 540, 13, 2],
  [{ latitude: 13.7463, longitude: 100.5018 }, 1112, 27, 4],
  [BANGKOK, 0, 0, 0],
])('%o is %i m away: %i minutes on foot, %i by motorbike', (place, metres, walk, bike) => {
  expect(metresBetween(BANGKOK, place)).toBe(metres);
  expect([minutesFor(metres, 'walk'), minutesFor(metres, 'bike')]).toEqual([walk, bike]);
});
