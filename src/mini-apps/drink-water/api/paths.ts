import type { ServicePaths } from '@/api/declaration';

export const waterReminderPaths = {
  logWaterIntake: ['post', '/drinkWaterReminderDataHandler'],
  getDailyTotal: ['get', '/drinkWaterReminderDataHandler/daily-totals'],
  getWeeklyStats: ['get', '/drinkWaterReminderDataHandler/weekly-stats'],
  calculateIntake: ['post', '/drinkWaterReminderCalculateIntake/calculate'],
  getSettings: ['get', '/drinkWaterReminderCalculateIntake/settings'],
  getCustomCups: ['get', '/drinkWaterReminderCustomCups'],
  createCustomCup: ['post', '/drinkWaterReminderCustomCups'],
  updateCustomCup: ['patch', '/drinkWaterReminderCustomCups'],
  deleteCustomCup: ['delete', '/drinkWaterReminderCustomCups'],
  deleteWaterLog: ['delete', '/drinkWaterReminderDataHandler'],
  getSignedUrl: ['get', '/drinkWaterReminderGetSignedUrl'],
  uploadImage: ['post', '/drinkWaterReminderImageUpload', 'form-data'],
  saveNotificationSettings: ['post', '/drinkWaterReminderCalculateIntake/settings'],
} as const satisfies ServicePaths;
