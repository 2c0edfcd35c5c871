import type { ServicePaths } from '@/api/declaration';

/** Indonesia has forecasts and shared pages of its own. */
export const spiritualWellnessPaths = {
  getForecasts: ['get', '/getForecasts'],
  getForecastsIndo: ['get', '/indoSpiritualWellnessGetForecasts'],
  generateTarotReading: ['post', '/generateTarotReading', 'repeatable'],
  generatePersonalReading: ['post', '/generatePersonalReading', 'repeatable'],
  generateShareableReading: ['post', '/generateShareableReading', 'repeatable'],
  generateShareableReadingIndo: ['post', '/indoSpiritualWellnessGenerateShareableReading', 'repeatable'],
} as const satisfies ServicePaths;
