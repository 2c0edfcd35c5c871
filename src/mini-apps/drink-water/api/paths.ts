import type { ServicePaths } from '@/api/declaration';

export const waterReminderPaths = {
  logWaterIntake: ['post', '/drinkWaterReminderDataHandler', 'once', 'text-answer'],
  getDailyTotal: ['get', '/drinkWaterReminderDataHandler/daily-totals'],
  getWeeklyStats: ['get', '/drinkWaterReminderDataHandler/weekly-stats'],
  calculateIntake: ['post', '/drinkWaterReminderCalculateIntake/calculate', 'repeated'],
  getSettings: ['get', '/drinkWaterReminderCalculateIntake/settings'],
  getCustomCups: ['get', '/drinkWaterReminderCustomCups'],
  createCustomCup: ['post', '/drinkWaterReminderCustomCups', 'once'],
  /** Not used yet. */
  updateCustomCup: ['patch', '/drinkWaterReminderCustomCups', 'repeated'],
  deleteCustomCup: ['delete', '/drinkWaterReminderCustomCups', 'repeated'],
  /** Not used yet. */
  deleteWaterLog: ['delete', '/drinkWaterReminderDataHandler', 'repeated'],
  getSignedUrl: ['get', '/drinkWaterReminderGetSignedUrl'],
  uploadImage: ['post', '/drinkWaterReminderImageUpload', 'repeated', 'form-data'],
  saveNotificationSettings: ['post', '/drinkWaterReminderCalculateIntake/settings', 'repeated'],
} as const satisfies ServicePaths;
