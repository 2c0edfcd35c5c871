/*
 * Builds the answer about the air at one position: the present reading, the next 60 hours and
 * seven days. The values come from functions of place and time, so nothing is stored here.
 * `hourAt` supplies the hourly list and also the 24 hours that `dayAt` sums up. An `aqi` that is
 * passed in changes the present value, the main pollutant and the pollutants, while both forecasts
 * stay calculated.
 */
import type { z } from 'zod';
import type { airQualityApiEndpoints } from '@/mini-apps/air-quality/api/endpoints';
import { bangkokDateTime, bangkokTime } from '../../world/bangkok';
import { nearestDistrict } from '../../world/places';
import type { Position } from '../../world/position';
import { aqiAt, hoursAfter, pollutantsOf, weatherAt } from './airAt';

type Reading = z.input<typeof airQualityApiEndpoints.getAirVisualNearestCity.response>['data'];

/**
 * Needs at least one value, as an empty list would give NaN. `dayAt` passes 24.
 */
const average = (values: number[]) => Math.round(values.reduce((sum, value) => sum + value, 0) / values.length);

const hourAt = (place: Position, time: Date) => ({
  time: bangkokDateTime(time),
  aqi: aqiAt(place, time),
  ...weatherAt(place, time),
});

/** Calculated from the day's hours, so that the daily and hourly forecasts agree. */
const dayAt = (place: Position, now: Date, ahead: number) => {
  // The first ten characters are the day in Bangkok, and the fixed offset turns them into its
  // midnight, whatever the time zone of the machine. With `ahead` 0 this is the start of today, so
  // hours already past count too.
  const morning = new Date(`${bangkokTime(hoursAfter(now, ahead * 24)).slice(0, 10)}T00:00:00+07:00`);
  const hours = Array.from({ length: 24 }, (_, hour) => hourAt(place, hoursAfter(morning, hour)));
  const temperatures = hours.map(({ temperature }) => temperature);
  // Index 0 is midnight, so the list cut at 12 starts with noon. The default only satisfies the
  // type checker, as there are 24 hours.
  const [noon = hourAt(place, morning)] = hours.slice(12);
  return {
    day: bangkokTime(morning).slice(0, 10),
    avg: average(hours.map(({ aqi }) => aqi)),
    max: Math.max(...temperatures),
    min: Math.min(...temperatures),
    windSpeed: noon.windSpeed,
    windDirection: noon.windDirection,
    humidity: average(hours.map(({ humidity }) => humidity)),
    rainProbability: Math.max(...hours.map(({ rainProbability }) => rainProbability)),
    weatherIcon: noon.weatherIcon,
  };
};

/** Tests can set the `aqi`. Otherwise it depends on place and hour. */
export const readingAt = (place: Position, now: Date, aqi = aqiAt(place, now)) => {
  // The present weather goes out without the chance of rain and the icon, which only the forecasts
  // carry.
  const { rainProbability: _, weatherIcon: __, ...weather } = weatherAt(place, now);
  const { city } = nearestDistrict(place).place;
  return {
    aqi,
    idx: `${city.en.toLowerCase()}-1`,
    city: { name: city.en, geo: [place.latitude, place.longitude] },
    dominentpol: aqi > 50 ? 'p2' : 'o3',
    pollutants: pollutantsOf(aqi),
    weather,
    time: { s: bangkokTime(now), tz: '+07:00', v: Math.floor(now.getTime() / 1000), iso: now.toISOString() },
    forecast: {
      hourly: Array.from({ length: 60 }, (_, hour) => hourAt(place, hoursAfter(now, hour + 1))),
      daily: Array.from({ length: 7 }, (_, ahead) => dayAt(place, now, ahead)),
    },
    attributions: [{ name: 'IQAir AirVisual', url: 'https://www.iqair.com/' }],
  } satisfies Reading;
};
