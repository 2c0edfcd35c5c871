import type { ServicePaths } from '@/api/declaration';

/** Indonesia has forecasts and shared pages of its own. */
export const spiritualWellnessPaths = {
  getForecasts: ['get', '/getForecasts'],
  getForecastsIndo: ['get', '/indoSpiritualWellnessGetForecasts'],
  generateTarotReading: ['post', '/generateTarotReading'],
  generatePersonalReading: ['post', '/generatePersonalReading'],
  getTarotCount: ['get', '/getTarotCount'],
  getUserReadings: ['get', '/getUserReadings'],
  generateShareableReading: ['post', '/generateShareableReading'],
  generateShareableReadingIndo: ['post', '/indoSpiritualWellnessGenerateShareableReading'],
} as const satisfies ServicePaths;
