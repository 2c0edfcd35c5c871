import { z } from 'zod';
import type { Declarations } from '@/api/declaration';
import { filePart } from '@/api/filePart';
import type { waterReminderPaths } from './paths';

/** Amounts are in millilitres, weights in kilograms. */

const userId = z.string();
const word = z.string().optional();
const amount = z.number().optional();

const gender = z.enum(['male', 'female', 'other']);
const activityLevel = z.enum(['low', 'moderate', 'high']);
const workEnvironment = z.enum(['indoor', 'outdoor']);
const platform = z.enum(['ios', 'android']);

export const UserSettingsSchema = z.object({
  userId,
  weightKg: z.number().optional(),
  gender: gender.optional(),
  activityLevel: activityLevel.optional(),
  workEnvironment: workEnvironment.optional(),
  /** The daily goal, calculated from the body profile. */
  recommendedDailyMl: z.number().optional(),
  notificationEnabled: z.boolean().optional(),
  /** The phone that gets the reminders. */
  oneSignalPlayerId: word,
  platform: platform.optional(),
  language: z.string().optional(),
  timezone: z.string().optional(),
});

const DailyTotalSchema = z.looseObject({
  date: z.string(),
  totalMl: z.number(),
  logCount: amount,
  userId: word,
});

const WeeklyStatSchema = z.object({
  date: word,
  /** The label below the day's bar. */
  formattedDate: word,
  totalMl: amount,
  logCount: amount,
});

export const CustomCupSchema = z.object({
  id: z.string(),
  userId: word,
  name: word,
  amountMl: z.number(),
  imageName: word,
  thumbnailName: word,
  imageUrl: word,
  color: word,
  displayOrder: amount,
  usageCount: amount,
  lastUsedAt: word,
  createdAt: word,
  updatedAt: word,
});

const outcome = { success: z.boolean(), message: z.string().optional(), error: z.string().optional() };

export const waterReminderApiEndpoints = {
  logWaterIntake: {
    body: z.object({
      userId,
      amountMl: z.number(),
      cupId: z.string().optional(),
      cupName: z.string().optional(),
      cupImageName: z.string().optional(),
      notes: z.string().optional(),
      timestamp: z.string().optional(),
    }),
    response: z.unknown(),
  },
  getDailyTotal: {
    description: 'What was drunk on one day, "2026-03-09". A day without a drink is all zeros.',
    queries: { userId, date: z.string() },
    response: DailyTotalSchema,
  },
  getWeeklyStats: {
    description: 'The last days, in the order in which they are drawn.',
    queries: { userId },
    response: z.looseObject({ stats: z.array(WeeklyStatSchema).optional() }),
  },
  calculateIntake: {
    description: 'Keeps what a body is like, and works out how much it should drink.',
    body: z.object({ userId, weightKg: z.number(), gender, activityLevel, workEnvironment }),
    response: z.object({ ...outcome, recommendedDailyMl: amount, settings: UserSettingsSchema.optional() }),
  },
  getSettings: {
    description: 'Refused with 404 until something was saved.',
    queries: { userId },
    response: z.object({ ...outcome, settings: UserSettingsSchema.optional() }),
  },
  getCustomCups: {
    queries: { userId },
    response: z.looseObject({ cups: z.array(CustomCupSchema).optional() }),
  },
  createCustomCup: {
    body: z.object({
      userId,
      name: z.string(),
      amountMl: z.number(),
      imageName: z.string().optional(),
      thumbnailName: z.string().optional(),
      color: z.string().optional(),
    }),
    response: CustomCupSchema,
  },
  updateCustomCup: {
    queries: { id: z.string() },
    body: z.object({
      userId,
      name: z.string().optional(),
      amountMl: z.number().optional(),
      imageName: z.string().optional(),
      thumbnailName: z.string().optional(),
      color: z.string().optional(),
      incrementUsage: z.boolean().optional(),
    }),
    response: z.object({ ...outcome, cup: CustomCupSchema.optional() }),
  },
  deleteCustomCup: { queries: { id: z.string(), userId }, response: z.object(outcome) },
  deleteWaterLog: { queries: { id: z.string(), userId }, response: z.object(outcome) },
  getSignedUrl: {
    description: 'Where a stored picture can be read for a while.',
    queries: { imageName: z.string() },
    response: z.object({ imageUrl: word }),
  },
  uploadImage: {
    body: z.object({ file: filePart, filename: z.string().optional() }),
    response: z.object({
      success: z.boolean(),
      imageName: word,
      thumbnailName: word,
      imageUrl: word,
      thumbnailUrl: word,
      fileSize: amount,
      thumbnailSize: amount,
    }),
  },
  saveNotificationSettings: {
    body: z.object({
      userId,
      oneSignalPlayerId: z.string().nullish(),
      platform: platform.optional(),
      notificationEnabled: z.boolean(),
      language: z.string().optional(),
      timezone: z.string().optional(),
    }),
    response: z.object({ ...outcome, settings: UserSettingsSchema.optional() }),
  },
} satisfies Declarations<typeof waterReminderPaths>;
