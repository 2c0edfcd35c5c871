import { z } from 'zod';
import type { Declarations } from '@/api/declaration';
import type { airQualityPaths } from './paths';

/** Required, unlike the constants of these names in other tools. Most objects below are partial instead. */
const number = z.number();
const text = z.string();
const flag = z.boolean();

/** µg/m³ for particles, ppm for carbon monoxide, ppb for the other gases. */
const pollutants = z.object({ pm25: number, pm10: number, o3: number, no2: number, so2: number, co: number }).partial();

/** Humidity in percent, wind speed in km/h. `windDirection` is where the wind comes from, in degrees. Temperatures are in °C. */
const conditions = { humidity: number, windSpeed: number, windDirection: number };

/** The first two characters of `weatherIcon` stand for the weather, the third for day or night. */
const outlook = { ...conditions, weatherIcon: text, rainProbability: number };

const hour = z.object({ time: text, aqi: number, temperature: number, pressure: number, ...outlook }).partial();

/** `avg` is the day's air quality, `max` and `min` are temperatures. */
const day = z.object({ day: text, avg: number, max: number, min: number, ...outlook }).partial();

/** For some places parts of it are missing. */
const reading = z
  .object({
    /** On the US scale, from 0 to 500. */
    aqi: number,
    idx: text,
    city: z.object({ name: text, geo: z.tuple([number, number]), url: text }).partial(),
    dominentpol: text,
    pollutants,
    weather: z.object({ temperature: number, pressure: number, ...conditions }).partial(),
    time: z.object({ s: text, tz: text, v: number, iso: text }).partial(),
    forecast: z.object({ daily: z.array(day), hourly: z.array(hour) }).partial(),
    attributions: z.array(z.object({ name: text, url: text }).partial()),
  })
  .partial();

const station = z
  .object({
    uid: z.union([number, text]),
    lat: number,
    lon: number,
    /** Digits, or "-" for a station that measures nothing at the moment. */
    aqi: z.union([number, text]),
    station: z.object({ name: text }).partial(),
  })
  .partial();

const place = { latitude: number, longitude: number };

const notifications = z.object({
  dailyUpdates: flag,
  /** "07:05" */
  dailyUpdateTime: text,
  aqiWorsening: flag,
  aqiWorseningThreshold: number,
  aqiImprovement: flag,
  aqiImprovementThreshold: number,
});

const channels = z.object({
  pushNotifications: flag,
  smsReminders: flag,
  smsNumber: text.nullable(),
  smsVerified: flag,
  emailReminders: flag,
  emailAddress: text.nullable(),
  emailVerified: flag,
});

const alertPlace = z.object({ lat: number, lon: number, name: text });

const person = { userId: text };
const speaker = { ...person, language: text.optional() };
/** Only `success: false` means that the service refused. The field may be missing. */
const done = z.object({ success: flag, message: text }).partial();

const reportHour = hour.omit({ pressure: true }).extend({ windDirection: z.union([number, text]).optional() });

const reportDay = day
  .omit({ day: true, avg: true, max: true, min: true, windDirection: true })
  .extend(z.object({ date: text, aqi: number, maxTemp: number, minTemp: number }).partial().shape);

export const airQualityApiEndpoints = {
  getAirVisualNearestCity: {
    description: 'The air quality at a place, with the weather and the forecast.',
    queries: place,
    response: z.object({ status: text, data: reading, timestamp: text }).partial(),
  },
  getWaqiData: {
    description: 'The pollutants, measured by a second source.',
    queries: place,
    response: z.object({
      status: text,
      data: z.object({
        aqi: number,
        idx: number,
        attributions: z.array(z.object({ url: text, name: text, logo: text.optional() })),
        city: z.object({ geo: z.tuple([number, number]), name: text, url: text }),
        dominentpol: text,
        iaqi: z.record(text, z.object({ v: number })),
        time: z.object({ s: text, tz: text, v: number, iso: text.optional() }),
      }),
    }),
  },
  getPlacesByMap: {
    description: 'The stations in the area between two corners of the map.',
    queries: { NElat: number, NElon: number, SWlat: number, SWlon: number },
    response: z.object({ status: text, data: z.array(station) }).partial(),
  },
  getStationDetails: {
    queries: { id: z.union([text, number]) },
    response: z.object({ status: text, data: reading.pick({ weather: true, pollutants: true }) }).partial(),
  },
  saveAlertSettings: {
    description: 'Saves which alerts the user wants, how, and for which place.',
    body: z.object({
      ...speaker,
      settings: z.object({ notifications, channels, location: alertPlace.optional() }),
    }),
    response: done,
  },
  saveOneSignalPlayerId: {
    description: 'Saves where to send push alerts.',
    body: z.object({ ...speaker, oneSignalPlayerId: text, platform: z.enum(['ios', 'android']).optional() }),
    response: done,
  },
  updateUserLocation: { body: z.object({ ...speaker, location: alertPlace }), response: done },
  sendSmsValidation: {
    description: 'Sends a link by SMS. Opening it confirms the number.',
    body: z.object({ ...speaker, mobile: text }),
    response: done,
  },
  checkSmsVerificationStatus: {
    body: z.object(person),
    response: z.object({ success: flag, mobileVerified: flag, mobileNumber: text }).partial(),
  },
  clearSmsVerification: { body: z.object(person), response: done },
  sendEmailValidation: {
    body: z.object({ ...speaker, email: text }),
    response: done,
  },
  checkEmailVerificationStatus: {
    body: z.object(person),
    response: z.object({ success: flag, emailVerified: flag, emailAddress: text }).partial(),
  },
  clearEmailVerification: { body: z.object(person), response: done },
  getAIRecommendations: {
    description: "The assistant's advice for the current air quality, as text with a little Markdown.",
    body: z.object({
      aqi: number,
      pollutants: z.record(text, number).optional(),
      location: text,
      temperature: number.optional(),
      humidity: number.optional(),
      timestamp: text,
      locale: z.enum(['en', 'th', 'id']).optional(),
      hourlyForecast: z.array(reportHour).optional(),
      dailyForecast: z.array(reportDay).optional(),
    }),
    response: z.object({ recommendations: text.optional() }),
  },
} satisfies Declarations<typeof airQualityPaths>;
