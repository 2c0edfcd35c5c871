/** Pages that both country builds have. */
export const sharedPages = {
  chat: () => import('@/features/chat/ChatStack'),
  calorie_tracker: () => import('@/mini-apps/calorie-tracker/CalorieTrackerStack'),
  air_quality: () => import('@/mini-apps/air-quality/AirQualityStack'),
  spiritual_wellness: () => import('@/mini-apps/spiritual-wellness/SpiritualWellnessStack'),
  baby_cry_analyzer: () => import('@/mini-apps/baby-cry/BabyCryAnalyzerStack'),
  drink_water_reminder: () => import('@/mini-apps/drink-water/DrinkWaterReminderStack'),
  period_tracker: () => import('@/mini-apps/period-tracker/PeriodTrackerStack'),
  face_skin_scanner: () => import('@/mini-apps/face-scanner/FaceSkinScannerStack'),
  ehr: () => import('@/features/chat/EhrStack'),
};
