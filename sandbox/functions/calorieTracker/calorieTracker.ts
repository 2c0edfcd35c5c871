/*
 * Keeps a log of meals and answers questions about it by page, day and range of days. Most
 * handlers see the log through `mealsOf`, which hides deleted meals, but `getMeals` reads the full
 * list because a deleted meal can mark where a page starts. Days are those of Bangkok. The photo
 * analysis, the daily need and the diet report are calculated from the request alone and leave the
 * log unchanged.
 */
import { randomUUID } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { sumAmounts } from '@/mini-apps/calorie-tracker/amounts';
import { calorieTrackerApiEndpoints } from '@/mini-apps/calorie-tracker/api/endpoints';
import { calorieTrackerPaths } from '@/mini-apps/calorie-tracker/api/paths';
import { nothingYet } from '../../http/Refusal';
import { bangkokTime } from '../../world/bangkok';
import type { World } from '../../world/world';
import { refuse, serve } from '../serve';
import { addressOfFile, storeFile } from '../storedFiles';
import { dailyNeed } from './dailyNeed';
import { recognise } from './recognise';
import { writeDietReport } from './writeDietReport';

/**
 * The day changes at 17:00 UTC: "2026-03-08T17:30:00Z" belongs to "2026-03-09".
 */
const dayOf = (timestamp: string) => bangkokTime(new Date(timestamp)).slice(0, 10);

/** `text` is a day or a timestamp. */
const readDay = (text: string) => (text.length > 10 ? dayOf(text) : text);

const mealsOf = ({ tools }: World, userId: string) =>
  tools.calorieTracker.meals.filter((meal) => meal.userId === userId && !meal.isDeleted);

/**
 * Returns the stored meal, so `updateMeal` and `deleteMeal` change the log by setting a field. A
 * meal that is unknown, deleted or another user's gives the same 404, and so does a second
 * deletion.
 */
const ownMeal = (world: World, userId: string, id: string) => {
  const meal = mealsOf(world, userId).find((one) => one.id === id);
  if (!meal) throw refuse(404, 'No such meal');
  return meal;
};

/**
 * Compares the timestamps as text, which matches the order in time only while they share one
 * format and time zone.
 */
const newestLast = (a: { timestamp: string }, b: { timestamp: string }) => (a.timestamp < b.timestamp ? -1 : 1);

/** The calorie tracker's service. Its `userId` is created by the phone, and isn't that of the account. */
export const calorieTracker = serve('/functions', calorieTrackerPaths, calorieTrackerApiEndpoints, {
  getMeals: ({ queries: { userId, limit, lastDocId }, world }) => {
    const all = world.tools.calorieTracker.meals.filter((meal) => meal.userId === userId).sort(newestLast);
    // Only for a user who never logged a meal. If all the meals are deleted, the answer is an
    // empty list.
    if (all.length === 0) throw nothingYet(204);
    // The page starts behind the last meal the app has: in a, b, c the id "b" gives 2. An unknown
    // id gives -1 + 1 = 0, which the next line tells apart from a request for the first page.
    const next = lastDocId ? all.findIndex(({ id }) => id === lastDocId) + 1 : 0;
    if (lastDocId && next === 0) return { meals: [] };
    // Deleted meals are dropped only after the cut, as their position was needed to find it. Doing
    // this before `slice` keeps the pages full.
    const rest = all.slice(next).filter(({ isDeleted }) => !isDeleted);
    return { meals: rest.slice(0, limit).map(({ userId: _, comments: __, ...meal }) => meal) };
  },

  getMeal: ({ queries, world }) => ownMeal(world, queries.userId, queries.mealId),

  createMeal: ({ body, world }) => {
    world.tools.calorieTracker.meals.push({ ...body, id: randomUUID() });
    return '';
  },

  updateMeal: ({ queries, body, world }) => {
    ownMeal(world, body.userId, queries.id).comments = body.comments;
    return '';
  },

  deleteMeal: ({ queries, world }) => {
    ownMeal(world, queries.userId, queries.id).isDeleted = true;
    return '';
  },

  getDailyTotals: ({ queries: { userId, date }, world }) => {
    const meals = mealsOf(world, userId).filter(({ timestamp }) => dayOf(timestamp) === date);
    // A day without meals gives an empty object instead of zeros.
    return meals.length > 0 ? sumAmounts(meals) : {};
  },

  getAvailableDates: ({ queries: { userId, startDate, endDate }, world }) => {
    const [from, to] = [readDay(startDate), readDay(endDate)];
    const days = new Set(mealsOf(world, userId).map(({ timestamp }) => dayOf(timestamp)));
    // Days written as year, month and day sort correctly as text. Both ends of the range are
    // included, and the newest day comes first.
    return { dates: [...days].filter((day) => day >= from && day <= to).sort((a, b) => (a < b ? 1 : -1)) };
  },

  analyzeMealPhoto: async ({ body: { image, description } }) => {
    await setTimeout(900);
    return recognise(new Uint8Array(await image.arrayBuffer()), description);
  },

  // The picture isn't scaled down: the same file is stored for both names.
  uploadMealPhoto: ({ body: { file }, world }) => ({
    imageName: storeFile(world, file),
    thumbnailName: storeFile(world, file),
  }),

  getMealImageSignedUrl: ({ queries: { imageName }, world, request }) => {
    if (!world.storedFiles.has(imageName)) throw refuse(404, 'No such picture');
    return { imageUrl: addressOfFile(request, imageName) };
  },

  updateCalorieTrackerCalculateMacros: ({ body }) => dailyNeed(body),

  createHealthAnalysis: async ({ body }) => {
    await setTimeout(1200);
    return { report: writeDietReport(body) };
  },
});
