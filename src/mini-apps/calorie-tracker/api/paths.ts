import type { ServicePaths } from '@/api/declaration';

export const calorieTrackerPaths = {
  getMeals: ['get', '/calorieTrackerMealDataHandler'],
  getMealImageSignedUrl: ['get', '/getMealImageSignedUrl'],
  analyzeMealPhoto: ['post', '/calorieTrackerProxy', 'repeatable', 'form-data'],
  uploadMealPhoto: ['post', '/calorieTrackerImageUpload', 'repeated', 'form-data'],
  createMeal: ['post', '/calorieTrackerMealDataHandler', 'once', 'text-answer'],
  updateMeal: ['patch', '/calorieTrackerMealDataHandler', 'repeated', 'text-answer'],
  getMeal: ['get', '/calorieTrackerMealDataHandler/meal'],
  deleteMeal: ['delete', '/calorieTrackerMealDataHandler', 'repeated', 'text-answer'],
  updateCalorieTrackerCalculateMacros: ['post', '/calorieTrackerCalculateMacros', 'repeated'],
  getDailyTotals: ['get', '/calorieTrackerMealDataHandler/daily-totals'],
  getAvailableDates: ['get', '/calorieTrackerMealDataHandler/dates'],
  createHealthAnalysis: ['post', '/calorieTrackerGenerateHealthAnalysis', 'repeatable'],
} as const satisfies ServicePaths;
