import type { ServicePaths } from '@/api/declaration';

export const airQualityPaths = {
  getAirVisualNearestCity: ['get', '/airQualityTrackerAirVisualApi/nearest-city'],
  /** Not used yet. */
  getWaqiData: ['get', '/airQualityTrackerWaqiApi'],
  getPlacesByMap: ['get', '/airQualityTrackerAirVisualApi/places-by-map'],
  getStationDetails: ['get', '/airQualityTrackerAirVisualApi/station-details'],
  saveAlertSettings: ['post', '/airQualityNotificationScheduler/save-settings', 'repeated'],
  saveOneSignalPlayerId: ['post', '/airQualityNotificationScheduler/save-player-id', 'repeated'],
  updateUserLocation: ['post', '/airQualityNotificationScheduler/update-user-location', 'repeated'],
  sendSmsValidation: ['post', '/airQualitySmsValidation/send-validation', 'once'],
  checkSmsVerificationStatus: ['post', '/airQualitySmsValidation/check-status', 'repeated'],
  clearSmsVerification: ['post', '/airQualitySmsValidation/clear-verification', 'repeated'],
  sendEmailValidation: ['post', '/airQualityEmailValidation/send-validation', 'once'],
  checkEmailVerificationStatus: ['post', '/airQualityEmailValidation/check-status', 'repeated'],
  clearEmailVerification: ['post', '/airQualityEmailValidation/clear-verification', 'repeated'],
  getAIRecommendations: ['post', '/airQualityTrackerAiAnalysis', 'repeatable'],
} as const satisfies ServicePaths;
