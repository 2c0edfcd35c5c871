import type { ServicePaths } from '@/api/declaration';

export const waterReminderPaths = {
  logWaterIntake: ['post', '/drinkWaterReminderDataHandler', 'once', 'text-answer'],
  getDailyTotal: ['get', '/drinkWaterReminderDataHandler/daily-totals'],
  getWeeklyStats: ['get', '/drinkWaterReminderDataHandler/weekly-stats'],
  calculateIntake: ['post', '/drinkWaterReminderCalculateIntake/calculate', 'auto_retry'],
  getSettings: ['get', '/drinkWaterReminderCalculateIntake/settings'],
  getCustomCups: ['get', '/drinkWaterReminderCustomCups'],
  createCustomCup: ['post', '/drinkWaterReminderCustomCups', 'once'],
  /** Not used yet. */
  updateCustomCup: ['patch', '/drinkWaterReminderCustomCups', 'auto_retry'],
  deleteCustomCup: ['delete', '/drinkWaterReminderCustomCups', 'auto_retry'],
  /** Not used yet. */
  deleteWaterLog: ['delete', '/drinkWaterReminderDataHandler', 'auto_retry'],
  getSignedUrl: ['get', '/drinkWaterReminderGetSignedUrl'],
  uploadImage: ['post', '/drinkWaterReminderImageUpload', 'auto_retry', 'form-data'],
  saveNotificationSettings: ['post', '/drinkWaterReminderCalculateIntake/settings', 'auto_retry'],
} as const satisfies ServicePaths;
