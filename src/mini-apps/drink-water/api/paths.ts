import type { ServicePaths } from '@/api/declaration';

export const waterReminderPaths = {
  logWaterIntake: ['post', '/drinkWaterReminderDataHandler', 'repeatable'],
  getDailyTotal: ['get', '/drinkWaterReminderDataHandler/daily-totals'],
  getWeeklyStats: ['get', '/drinkWaterReminderDataHandler/weekly-stats'],
  calculateIntake: ['post', '/drinkWaterReminderCalculateIntake/calculate', 'repeatable'],
  getSettings: ['get', '/drinkWaterReminderCalculateIntake/settings'],
  getCustomCups: ['get', '/drinkWaterReminderCustomCups'],
  createCustomCup: ['post', '/drinkWaterReminderCustomCups', 'repeatable'],
  updateCustomCup: ['patch', '/drinkWaterReminderCustomCups', 'repeatable'],
  deleteCustomCup: ['delete', '/drinkWaterReminderCustomCups', 'repeatable'],
  deleteWaterLog: ['delete', '/drinkWaterReminderDataHandler', 'repeatable'],
  getSignedUrl: ['get', '/drinkWaterReminderGetSignedUrl'],
  uploadImage: ['post', '/drinkWaterReminderImageUpload', 'repeatable', 'form-data'],
  saveNotificationSettings: ['post', '/drinkWaterReminderCalculateIntake/settings', 'repeatable'],
} as const satisfies ServicePaths;
