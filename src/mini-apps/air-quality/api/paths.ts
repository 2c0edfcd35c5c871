import type { ServicePaths } from '@/api/declaration';

export const airQualityPaths = {
  getAirVisualNearestCity: ['get', '/airQualityTrackerAirVisualApi/nearest-city'],
  /** Not used yet. */
  getWaqiData: ['get', '/airQualityTrackerWaqiApi'],
  getPlacesByMap: ['get', '/airQualityTrackerAirVisualApi/places-by-map'],
  getStationDetails: ['get', '/airQualityTrackerAirVisualApi/station-details'],
  saveAlertSettings: ['post', '/airQualityNotificationScheduler/save-settings', 'auto_retry'],
  saveOneSignalPlayerId: ['post', '/airQualityNotificationScheduler/save-player-id', 'auto_retry'],
  updateUserLocation: ['post', '/airQualityNotificationScheduler/update-user-location', 'auto_retry'],
  sendSmsValidation: ['post', '/airQualitySmsValidation/send-validation', 'once'],
  checkSmsVerificationStatus: ['post', '/airQualitySmsValidation/check-status', 'auto_retry'],
  clearSmsVerification: ['post', '/airQualitySmsValidation/clear-verification', 'auto_retry'],
  sendEmailValidation: ['post', '/airQualityEmailValidation/send-validation', 'once'],
  checkEmailVerificationStatus: ['post', '/airQualityEmailValidation/check-status', 'auto_retry'],
  clearEmailVerification: ['post', '/airQualityEmailValidation/clear-verification', 'auto_retry'],
  getAIRecommendations: ['post', '/airQualityTrackerAiAnalysis', 'manual_retry'],
} as const satisfies ServicePaths;
