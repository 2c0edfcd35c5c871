import type { Pollutants } from '../api/airQualityApiClient';

/** In the order in which they are shown. */
export const pollutantTable = {
  pm25: { name: 'PM2.5', unit: 'µg/m³' },
  pm10: { name: 'PM10', unit: 'µg/m³' },
  o3: { name: 'O₃', unit: 'ppb' },
  no2: { name: 'NO₂', unit: 'ppb' },
  so2: { name: 'SO₂', unit: 'ppb' },
  co: { name: 'CO', unit: 'ppm' },
} as const satisfies Record<keyof Pollutants, object>;

export type Pollutant = keyof typeof pollutantTable;

const allPollutants = Object.keys(pollutantTable) as Pollutant[];

/** Readings name their main pollutant by a short code. */
const SHORT = new Map<string, Pollutant>([
  ['p2', 'pm25'],
  ['p1', 'pm10'],
  ['n2', 'no2'],
  ['s2', 'so2'],
]);

const findPollutant = (code: string) => SHORT.get(code) ?? allPollutants.find((name) => name === code);

/** The main pollutant as the card writes it. An unknown code is shown as it is, with the amount of fine dust. */
export const mainPollutant = (code: string | undefined, pollutants: Pollutants | undefined) => {
  const found = findPollutant((code || 'p2').toLowerCase());
  const { name, unit } = found ? pollutantTable[found] : { name: code?.toUpperCase() ?? '', unit: '' };
  return { name, unit, value: pollutants?.[found ?? 'pm25'] };
};

/** Those of which there is any. */
export const measuredPollutants = (pollutants: Pollutants) =>
  allPollutants.filter((name) => (pollutants[name] ?? 0) > 0);

/** µg/m³ of PM2.5 over a year, by the World Health Organization. */
const GUIDELINE = 5;

export const timesGuideline = (pm25: number) => pm25 / GUIDELINE;
