import { z } from 'zod';
import type { Declarations } from '@/api/declaration';
import { filePart } from '@/api/filePart';
import type { calorieTrackerPaths } from './paths';

const text = z.string().optional();
const texts = z.array(z.string()).optional();
const amount = z.number().optional();

/** Energy in kilocalories, the rest in grams. */
const sums = z.object({ calories: amount, carbs: amount, fats: amount, protein: amount, sugar: amount });
const amounts = sums.required();

const names = { nameEn: text, nameTh: text, nameId: text };
const pictures = { imageName: text, thumbnailName: text };

const meal = z.object({ id: z.string(), ...names, ...sums.shape, ...pictures, timestamp: text });

/** The id from `useTrackerId`. It stands for a phone, not for a member. */
const userId = z.string();

export const calorieTrackerApiEndpoints = {
  getMeals: {
    description: 'The meals after `lastDocId`, or the first ones if it is empty. An empty page ends the list.',
    queries: { userId, limit: z.number(), lastDocId: z.string().optional() },
    response: z.object({ meals: z.array(meal) }),
  },
  getMealImageSignedUrl: {
    description: 'A temporary URL for a stored picture.',
    queries: { imageName: z.string() },
    response: z.object({ imageUrl: text }),
  },
  analyzeMealPhoto: {
    description: "Recognises a meal in a photo. The description adds what can't be seen.",
    body: z.object({ image: filePart, description: z.string(), language: z.string() }),
    response: z.object({
      calories: amount,
      name: text,
      englishName: text,
      thaiName: text,
      indonesianName: text,
      description: text,
      macros: z.object({ carbs: amount, fats: amount, protein: amount, sugar: amount }).optional(),
    }),
  },
  uploadMealPhoto: {
    body: z.object({ file: filePart }),
    response: z.object({ imageName: text, thumbnailName: text, imageUrl: text, thumbnailUrl: text }),
  },
  createMeal: {
    body: z.object({
      ...amounts.shape,
      nameEn: z.string(),
      nameTh: z.string(),
      nameId: text,
      imageName: z.string(),
      thumbnailName: z.string(),
      name: z.string(),
      comments: z.string(),
      timestamp: z.string(),
      userId,
    }),
    response: z.unknown(),
  },
  updateMeal: {
    queries: { id: z.string() },
    body: z.object({ comments: z.string(), userId }),
    response: z.unknown(),
  },
  getMeal: {
    queries: { userId, mealId: z.string() },
    response: meal.extend({ userId: text, name: text, comments: text }),
  },
  deleteMeal: { queries: { id: z.string(), userId }, response: z.unknown() },
  updateCalorieTrackerCalculateMacros: {
    description: 'How much someone with these measurements should eat in a day.',
    body: z.object({
      userId,
      gender: z.string(),
      age: z.number(),
      weightKg: z.number(),
      heightCm: z.number(),
      occupation: z.string(),
      workoutHoursPerWeek: z.number(),
    }),
    response: sums,
  },
  getDailyTotals: { queries: { userId, date: z.string() }, response: sums },
  getAvailableDates: {
    description: 'The days that have meals, from the first to the last day inclusive. The end may also be a time.',
    queries: { userId, startDate: z.string(), endDate: z.string() },
    response: z.object({ dates: texts }),
  },
  createHealthAnalysis: {
    description: "A report on the user's diet.",
    body: z.object({
      chartData: z.array(z.object({ date: z.string(), formattedDate: z.string(), value: z.number() })),
      dailyTotals: amounts,
      recentMeals: z.array(meal),
      recommendedMacros: amounts,
      selectedMacro: z.string(),
      timeframe: z.string(),
      userId,
      userProfile: z.object({
        age: z.number(),
        gender: z.string(),
        heightCm: z.number(),
        occupation: z.string(),
        weightKg: z.number(),
        workoutHoursPerWeek: z.number(),
      }),
      language: z.string().optional(),
    }),
    response: z.object({
      analysisType: text,
      generatedAt: text,
      reportId: text,
      timeframe: text,
      report: z
        .object({
          analysis: z.array(z.object({ title: text, points: texts })).optional(),
          keyInsights: texts,
          recommendations: z.array(z.object({ title: text, description: text })).optional(),
          riskLevel: text,
          summary: text,
        })
        .optional(),
    }),
  },
} satisfies Declarations<typeof calorieTrackerPaths>;
