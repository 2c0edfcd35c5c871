import { fillMissingAmounts } from '../amounts';
import type { StoredMeal } from '../api/calorieTrackerApiClient';
import { plainName } from '../mealName';

/** What the reports tell of a meal. */
export const mealProperties = (mealId: string, meal: StoredMeal) => ({
  meal_id: mealId,
  ...fillMissingAmounts(meal),
  meal_name: plainName(meal),
});
