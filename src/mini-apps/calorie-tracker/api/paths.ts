import type { ServicePaths } from '@/api/declaration';

export const caloriePaths = {
  getMeals: ['get', '/calorieTrackerMealDataHandler'],
  getMealImageSignedUrl: ['get', '/getMealImageSignedUrl'],
  analyzeMealPhoto: ['post', '/calorieTrackerProxy', 'form-data'],
  uploadMealPhoto: ['post', '/calorieTrackerImageUpload', 'form-data'],
  createMeal: ['post', '/calorieTrackerMealDataHandler', 'text-answer'],
  updateMeal: ['patch', '/calorieTrackerMealDataHandler', 'text-answer'],
  getMeal: ['get', '/calorieTrackerMealDataHandler/meal'],
  deleteMeal: ['delete', '/calorieTrackerMealDataHandler', 'text-answer'],
  updateCalorieTrackerCalculateMacros: ['post', '/calorieTrackerCalculateMacros'],
  getDailyTotals: ['get', '/calorieTrackerMealDataHandler/daily-totals'],
  getAvailableDates: ['get', '/calorieTrackerMealDataHandler/dates'],
  createHealthAnalysis: ['post', '/calorieTrackerGenerateHealthAnalysis'],
} as const satisfies ServicePaths;
