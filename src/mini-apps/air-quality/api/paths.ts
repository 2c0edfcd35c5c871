import type { ServicePaths } from '@/api/declaration';

export const airPaths = {
  getNearestCity: ['get', '/airQualityTrackerAirVisualApi/nearest-city'],
  getWaqiData: ['get', '/airQualityTrackerWaqiApi'],
  getStations: ['get', '/airQualityTrackerAirVisualApi/places-by-map'],
  getStationDetails: ['get', '/airQualityTrackerAirVisualApi/station-details'],
  saveAlertSettings: ['post', '/airQualityNotificationScheduler/save-settings'],
  savePlayerId: ['post', '/airQualityNotificationScheduler/save-player-id'],
  saveAlertPlace: ['post', '/airQualityNotificationScheduler/update-user-location'],
  sendSmsLink: ['post', '/airQualitySmsValidation/send-validation'],
  checkSms: ['post', '/airQualitySmsValidation/check-status'],
  clearSms: ['post', '/airQualitySmsValidation/clear-verification'],
  sendEmailLink: ['post', '/airQualityEmailValidation/send-validation'],
  checkEmail: ['post', '/airQualityEmailValidation/check-status'],
  clearEmail: ['post', '/airQualityEmailValidation/clear-verification'],
  writeReport: ['post', '/airQualityTrackerAiAnalysis'],
} as const satisfies ServicePaths;
