import type { ServicePaths } from '@/api/declaration';

/** Indonesia has its own endpoints for forecasts and shared readings. */
export const spiritualWellnessPaths = {
  getForecasts: ['get', '/getForecasts'],
  getForecastsIndo: ['get', '/indoSpiritualWellnessGetForecasts'],
  generateTarotReading: ['post', '/generateTarotReading', 'repeatable'],
  generatePersonalReading: ['post', '/generatePersonalReading', 'repeatable'],
  generateShareableReading: ['post', '/generateShareableReading', 'repeatable'],
  generateShareableReadingIndo: ['post', '/indoSpiritualWellnessGenerateShareableReading', 'repeatable'],
} as const satisfies ServicePaths;
