import { bandOf, isOnYellow } from './bands';
import { formatClockTime, formatOneDecimal, formatWhole } from './formatValue';
import { mainPollutant, measuredPollutants } from './pollutants';

test.each([
  [-5, 'good'],
  [50, 'good'],
  [50.5, 'moderate'],
  [100, 'moderate'],
  [101, 'sensitive'],
  [150, 'sensitive'],
  [151, 'unhealthy'],
  [200, 'unhealthy'],
  [201, 'very_unhealthy'],
  [300, 'very_unhealthy'],
  [301, 'hazardous'],
  [750, 'hazardous'],
  [Number.NaN, 'hazardous'],
])('an air quality of %d is %s', (aqi, id) => {
  expect(bandOf(aqi).id).toBe(id);
  expect(isOnYellow(aqi)).toBe(id === 'moderate');
});

const pollutants = { pm25: 35, pm10: 0, o3: 12 };

test.each([
  ['p2', { name: 'PM2.5', unit: 'µg/m³', value: 35 }],
  ['', { name: 'PM2.5', unit: 'µg/m³', value: 35 }],
  ['o3', { name: 'O₃', unit: 'ppb', value: 12 }],
  // The main pollutant has no value.
  ['n2', { name: 'NO₂', unit: 'ppb', value: undefined }],
  ['nh3', { name: 'NH3', unit: '', value: 35 }],
  ['constructor', { name: 'CONSTRUCTOR', unit: '', value: 35 }],
])('the main pollutant for the code "%s"', (code, shown) => {
  expect(mainPollutant(code, pollutants)).toEqual(shown);
});

test('lists only pollutants with a value above 0', () => {
  expect(measuredPollutants(pollutants)).toEqual(['pm25', 'o3']);
});

test('formats numbers and times', () => {
  expect([2.5, -2.5, -0.4, undefined].map((value) => formatWhole(value, '°'))).toEqual(['3°', '-2°', '0°', '–']);
  expect([3, 0.25, 12.25].map((value) => formatOneDecimal(value))).toEqual(['3.0', '0.3', '12.3']);
  expect(formatClockTime(new Date(2024, 4, 1, 9, 5).toISOString())).toBe('09:05');
  expect([undefined, '', 'soon'].map(formatClockTime)).toEqual(['--:--', '--:--', '--:--']);
});
