import { z } from 'zod';
import type { Declarations } from '@/api/declaration';
import { filePart } from '@/api/filePart';
import type { waterReminderPaths } from './paths';

/** Amounts are in millilitres, weights in kilograms. */

const userId = z.string();
const text = z.string().optional();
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
  oneSignalPlayerId: text,
  platform: platform.optional(),
  language: z.string().optional(),
  timezone: z.string().optional(),
});

const DailyTotalSchema = z.looseObject({
  date: z.string(),
  totalMl: z.number(),
  logCount: amount,
  userId: text,
});

const WeeklyStatSchema = z.object({
  date: text,
  /** The label below the day's bar. */
  formattedDate: text,
  totalMl: amount,
  logCount: amount,
});

export const CustomCupSchema = z.object({
  id: z.string(),
  userId: text,
  name: text,
  amountMl: z.number(),
  imageName: text,
  thumbnailName: text,
  imageUrl: text,
  color: text,
  displayOrder: amount,
  usageCount: amount,
  lastUsedAt: text,
  createdAt: text,
  updatedAt: text,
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
    description: 'The drinks of one day, such as "2026-03-09". A day without any is all zeros.',
    queries: { userId, date: z.string() },
    response: DailyTotalSchema,
  },
  getWeeklyStats: {
    description: "The last days, in the chart's order.",
    queries: { userId },
    response: z.looseObject({ stats: z.array(WeeklyStatSchema).optional() }),
  },
  calculateIntake: {
    description: "Saves the user's measurements and calculates the daily goal.",
    body: z.object({ userId, weightKg: z.number(), gender, activityLevel, workEnvironment }),
    response: z.object({ ...outcome, recommendedDailyMl: amount, settings: UserSettingsSchema.optional() }),
  },
  getSettings: {
    description: 'Responds with 404 until something has been saved.',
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
    description: 'A temporary URL for a stored picture.',
    queries: { imageName: z.string() },
    response: z.object({ imageUrl: text }),
  },
  uploadImage: {
    body: z.object({ file: filePart, filename: z.string().optional() }),
    response: z.object({
      success: z.boolean(),
      imageName: text,
      thumbnailName: text,
      imageUrl: text,
      thumbnailUrl: text,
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
