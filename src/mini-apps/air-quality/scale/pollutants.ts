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

/** The service's codes for the main pollutant, where they differ from the keys above. */
const SERVICE_CODES = new Map<string, Pollutant>([
  ['p2', 'pm25'],
  ['p1', 'pm10'],
  ['n2', 'no2'],
  ['s2', 'so2'],
]);

const findPollutant = (code: string) => SERVICE_CODES.get(code) ?? allPollutants.find((name) => name === code);

/** The main pollutant for the card. An unknown code is shown as it is, with the value of PM2.5. */
export const mainPollutant = (code: string | undefined, pollutants: Pollutants | undefined) => {
  const found = findPollutant((code || 'p2').toLowerCase());
  const { name, unit } = found ? pollutantTable[found] : { name: code?.toUpperCase() ?? '', unit: '' };
  return { name, unit, value: pollutants?.[found ?? 'pm25'] };
};

export const measuredPollutants = (pollutants: Pollutants) =>
  allPollutants.filter((name) => (pollutants[name] ?? 0) > 0);

/** The WHO's limit for the yearly average of PM2.5, in µg/m³. */
const GUIDELINE = 5;

export const timesGuideline = (pm25: number) => pm25 / GUIDELINE;
