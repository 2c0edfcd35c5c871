import type { ServicePaths } from '@/api/declaration';

export const airPaths = {
  getNearestCity: ['get', '/airQualityTrackerAirVisualApi/nearest-city'],
  /** Nothing asks for it yet. */
  getWaqiData: ['get', '/airQualityTrackerWaqiApi'],
  getStations: ['get', '/airQualityTrackerAirVisualApi/places-by-map'],
  getStationDetails: ['get', '/airQualityTrackerAirVisualApi/station-details'],
  saveAlertSettings: ['post', '/airQualityNotificationScheduler/save-settings', 'repeated'],
  savePlayerId: ['post', '/airQualityNotificationScheduler/save-player-id', 'repeated'],
  saveAlertPlace: ['post', '/airQualityNotificationScheduler/update-user-location', 'repeated'],
  sendSmsLink: ['post', '/airQualitySmsValidation/send-validation', 'once'],
  checkSms: ['post', '/airQualitySmsValidation/check-status', 'repeated'],
  clearSms: ['post', '/airQualitySmsValidation/clear-verification', 'repeated'],
  sendEmailLink: ['post', '/airQualityEmailValidation/send-validation', 'once'],
  checkEmail: ['post', '/airQualityEmailValidation/check-status', 'repeated'],
  clearEmail: ['post', '/airQualityEmailValidation/clear-verification', 'repeated'],
  writeReport: ['post', '/airQualityTrackerAiAnalysis', 'repeatable'],
} as const satisfies ServicePaths;
