import type { z } from 'zod';
import type { calorieTrackerApiEndpoints } from '@/mini-apps/calorie-tracker/api/endpoints';

/** A meal as the app sent it. Deleted meals stay in the list, as the app may ask for the page that follows one of them. */
type LoggedMeal = z.output<typeof calorieTrackerApiEndpoints.createMeal.body> & { id: string; isDeleted?: boolean };

export const createCalorieState = () => ({ meals: [] as LoggedMeal[] });
