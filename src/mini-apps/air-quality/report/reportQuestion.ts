import type { Reading, ReportQuestion } from '../api/airClient';

const HOURS = 12;
const DAYS = 3;

type Language = NonNullable<ReportQuestion['locale']>;

const isKnown = (language: string): language is Language => ['en', 'th', 'id'].includes(language);

/** What the assistant gets to know: the air as it is, and what the next hours and days bring. */
export const reportQuestion = (aqi: number, air: Reading, location: string, language: string) => {
  const { temperature, humidity } = air.weather ?? {};
  const hours = air.forecast?.hourly?.slice(0, HOURS).map(({ pressure: _, ...hour }) => hour);
  const days = air.forecast?.daily?.slice(0, DAYS).map(({ day, avg, max, min, windDirection: _, ...rest }) => ({
    date: day,
    aqi: avg,
    maxTemp: max,
    minTemp: min,
    ...rest,
  }));
  return {
    aqi,
    pollutants: air.pollutants,
    location,
    temperature,
    humidity,
    locale: isKnown(language) ? language : undefined,
    ...(hours?.length && { hourlyForecast: hours }),
    ...(days?.length && { dailyForecast: days }),
  };
};
