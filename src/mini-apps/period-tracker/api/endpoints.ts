import { z } from 'zod';
import type { Declarations } from '@/api/declaration';
import { filePart } from '@/api/filePart';
import type { periodTrackerPaths } from './paths';

const PeriodEntryTypeSchema = z.enum([
  'period',
  'sex',
  'mood',
  'diary',
  'ovulation',
  'fertile',
  'pms',
  'discharge_analysis',
]);

/** The user's reaction to a prediction. "pending": there is none yet. */
const PeriodEntryStatusSchema = z.enum(['confirmed', 'denied', 'pending']);

const DischargeRiskLevelSchema = z.enum(['low', 'moderate', 'high']);

const texts = z.array(z.string());

const report = {
  riskLevel: DischargeRiskLevelSchema.optional(),
  summary: z.string().optional(),
  keyInsights: texts.optional(),
  analysis: z.string().optional(),
  recommendations: texts.optional(),
};

/** Fields that aren't listed here are kept, too. */
const PeriodEntryMetadataSchema = z.looseObject({
  /** `true` for the first day of a period, `false` for the days that follow. */
  isPeriodStart: z.boolean().optional(),
  periodDay: z.number().optional(),

  // For reports on a photo. Its address expires at the time that it contains as "Expires=", in Unix seconds.
  ...report,
  imageUrl: z.string().optional(),
  imageName: z.string().optional(),
  analysisType: z.string().optional(),
  fullAnalysis: z.record(z.string(), z.unknown()).optional(),
});

/** A calendar day, "2026-03-09". */
const day = z.string();

const PeriodEntrySchema = z.object({
  id: z.string(),
  userId: z.string().optional(),
  date: day,
  type: PeriodEntryTypeSchema,
  /** Created by the service. */
  isPrediction: z.boolean(),
  /** Created by the app, for users who haven't logged anything yet. */
  isExample: z.boolean().optional(),
  status: PeriodEntryStatusSchema.optional(),
  comments: z.string().optional(),
  metadata: PeriodEntryMetadataSchema.optional(),
  createdAt: z.string().optional(),
  updatedAt: z.string().optional(),
});

const userId = z.string();
const success = z.boolean();
const locale = z.enum(['en', 'th', 'id']).optional();

const reminders = {
  periodRemindersEnabled: z.boolean().optional(),
  fertilityRemindersEnabled: z.boolean().optional(),
};
const cycle = { periodDuration: z.number().optional(), cycleDuration: z.number().optional() };
const profile = { ...reminders, ...cycle, lastPeriodStart: day.optional() };
const hasCompletedOnboarding = z.boolean().optional();

const done = z.object({ success });

/** Callers have to check `success` and the fields that they need: an answer may lack its data. */
export const periodTrackerEndpoints = {
  createEntry: {
    body: z.object({
      userId,
      date: day,
      type: PeriodEntryTypeSchema,
      comments: z.string().optional(),
      isPrediction: z.boolean().optional(),
      metadata: PeriodEntryMetadataSchema.optional(),
    }),
    response: z.object({ success, entry: PeriodEntrySchema.optional() }),
  },
  updateEntry: {
    params: { entryId: z.string() },
    body: z.object({
      userId,
      comments: z.string().optional(),
      status: PeriodEntryStatusSchema.optional(),
      metadata: PeriodEntryMetadataSchema.optional(),
    }),
    response: done,
  },
  deleteEntry: { params: { entryId: z.string() }, body: z.object({ userId }), response: done },
  getEntries: {
    queries: { userId, limit: z.number().optional() },
    response: z.object({ success, entries: z.array(PeriodEntrySchema).optional() }),
  },
  getUserProfile: {
    queries: { userId },
    response: z.object({ success, profile: z.object(profile).optional() }),
  },
  createUser: { body: z.object({ userId, ...profile, hasCompletedOnboarding }), response: done },
  updateUserProfile: {
    queries: { userId },
    body: z.object({ ...profile, hasCompletedOnboarding }),
    response: done,
  },
  deleteUserData: {
    description:
      "Deletes all of a user's entries, reports and photos, and what they told the assistant. The profile stays.",
    queries: { userId },
    response: z.object({
      success,
      deletionSummary: z
        .object({ entriesDeleted: z.number().optional(), dischargeAnalysesDeleted: z.number().optional() })
        .optional(),
    }),
  },
  exportCSV: { queries: { userId }, response: z.object({ success, csv: z.string().optional() }) },
  contactSupport: {
    body: z.object({ userId, message: z.string(), platform: z.enum(['ios', 'android']) }),
    response: done,
  },
  forcePredictionUpdate: {
    description: 'Recalculates the predictions from the log. Returns "skipped" if there are too few entries.',
    queries: { key: z.string(), userId: userId.optional() },
    response: z.object({
      success,
      results: z
        .object({
          details: z.array(
            z.object({
              status: z.string(),
              predictionsCount: z.number().optional(),
              reason: z.string().optional(),
            }),
          ),
        })
        .optional(),
    }),
  },
  generateOnboardingPredictions: {
    description: 'Creates the first predictions from three facts, and stores them as entries.',
    body: z.object({
      userId,
      userProfile: z.object({ lastPeriodStart: day, cycleDuration: z.number(), periodDuration: z.number() }),
      predictionDays: z.number().optional(),
      locale,
    }),
    response: done,
  },
  uploadDischargeImage: {
    body: z.object({ image: filePart, userId }),
    response: z.object({ success, imageName: z.string().optional(), imageUrl: z.string().optional() }),
  },
  analyzeDischarge: {
    description: 'Analyses an uploaded photo. The report is also stored as an entry.',
    body: z.object({ userId, imageName: z.string(), imageUrl: z.string(), locale }),
    response: z.object({ success, analysis: z.object(report).optional() }),
  },
  refreshImageUrl: {
    body: z.object({ imageName: z.string(), userId }),
    response: z.object({ success, imageUrl: z.string().optional() }),
  },
  uploadVoiceNote: {
    description: 'Stores a recording, given in Base64, and transcribes it on request.',
    body: z.object({
      audioData: z.string(),
      userId,
      entryId: z.string().optional(),
      transcribe: z.boolean().optional(),
    }),
    response: z.object({ success, url: z.string().optional(), transcription: z.string().optional() }),
  },
  deleteVoiceNote: { body: z.object({ fileUrl: z.string(), userId }), response: done },
} satisfies Declarations<typeof periodTrackerPaths>;

export type PeriodEntryType = z.infer<typeof PeriodEntryTypeSchema>;
export type PeriodEntryMetadata = z.infer<typeof PeriodEntryMetadataSchema>;
export type PeriodEntry = z.infer<typeof PeriodEntrySchema>;
export type DischargeRiskLevel = z.infer<typeof DischargeRiskLevelSchema>;
