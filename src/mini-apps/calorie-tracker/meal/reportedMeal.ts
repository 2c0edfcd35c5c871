import { countAmounts } from '../amounts';
import type { StoredMeal } from '../api/calorieClient';
import { plainName } from '../mealName';

/** What the reports tell of a meal. */
export const reportedMeal = (mealId: string, meal: StoredMeal) => ({
  meal_id: mealId,
  ...countAmounts(meal),
  meal_name: plainName(meal),
});
