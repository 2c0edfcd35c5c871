import { fillMissingAmounts } from '../amounts';
import type { StoredMeal } from '../api/calorieTrackerApiClient';
import { plainName } from '../mealName';

/** The properties of analytics events about a meal. */
export const mealProperties = (mealId: string, meal: StoredMeal) => ({
  meal_id: mealId,
  ...fillMissingAmounts(meal),
  meal_name: plainName(meal),
});
