import type { ServicePaths } from '@/api/declaration';

export const calorieTrackerPaths = {
  getMeals: ['get', '/calorieTrackerMealDataHandler'],
  getMealImageSignedUrl: ['get', '/getMealImageSignedUrl'],
  analyzeMealPhoto: ['post', '/calorieTrackerProxy', 'manual_retry', 'form-data'],
  uploadMealPhoto: ['post', '/calorieTrackerImageUpload', 'auto_retry', 'form-data'],
  createMeal: ['post', '/calorieTrackerMealDataHandler', 'once', 'text-answer'],
  updateMeal: ['patch', '/calorieTrackerMealDataHandler', 'auto_retry', 'text-answer'],
  getMeal: ['get', '/calorieTrackerMealDataHandler/meal'],
  deleteMeal: ['delete', '/calorieTrackerMealDataHandler', 'auto_retry', 'text-answer'],
  updateCalorieTrackerCalculateMacros: ['post', '/calorieTrackerCalculateMacros', 'auto_retry'],
  getDailyTotals: ['get', '/calorieTrackerMealDataHandler/daily-totals'],
  getAvailableDates: ['get', '/calorieTrackerMealDataHandler/dates'],
  createHealthAnalysis: ['post', '/calorieTrackerGenerateHealthAnalysis', 'manual_retry'],
} as const satisfies ServicePaths;
