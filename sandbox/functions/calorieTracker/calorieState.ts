import type { z } from 'zod';
import type { calorieTrackerApiEndpoints } from '@/mini-apps/calorie-tracker/api/endpoints';

/** As the app sent it. A deleted meal still marks its place in the list: somebody may be reading on from there. */
type LoggedMeal = z.output<typeof calorieTrackerApiEndpoints.createMeal.body> & { id: string; isDeleted?: boolean };

export const createCalorieState = () => ({ meals: [] as LoggedMeal[] });
