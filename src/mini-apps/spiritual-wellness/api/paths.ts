import type { ServicePaths } from '@/api/declaration';

/** Indonesia has its own endpoints for forecasts and shared readings. */
export const spiritualWellnessPaths = {
  getForecasts: ['get', '/getForecasts'],
  getForecastsIndo: ['get', '/indoSpiritualWellnessGetForecasts'],
  generateTarotReading: ['post', '/generateTarotReading', 'manual_retry'],
  generatePersonalReading: ['post', '/generatePersonalReading', 'manual_retry'],
  generateShareableReading: ['post', '/generateShareableReading', 'manual_retry'],
  generateShareableReadingIndo: ['post', '/indoSpiritualWellnessGenerateShareableReading', 'manual_retry'],
} as const satisfies ServicePaths;
