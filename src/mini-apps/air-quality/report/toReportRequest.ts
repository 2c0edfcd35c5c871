import type { Language } from '@/base/texts/languages';
import type { AirReading } from '../api/airQualityApiClient';

const HOURS = 12;
const DAYS = 3;

/** The data for a report: the current air, and the forecast for the next hours and days. */
export const toReportRequest = (aqi: number, air: AirReading, location: string, locale: Language) => {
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
    locale,
    ...(hours?.length && { hourlyForecast: hours }),
    ...(days?.length && { dailyForecast: days }),
  };
};
