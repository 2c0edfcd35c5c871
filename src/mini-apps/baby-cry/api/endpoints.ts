import { z } from 'zod';
import type { Declarations } from '@/api/declaration';
import type { babyCryAnalyzerPaths } from './paths';

const text = z.string().optional();
const number = z.number().optional();
const userId = z.string();

const flag = z.boolean().optional();

/** Any field may be missing. The app shows those that are there. */
const AnalysisResultSchema = z.object({
  /** In percent. */
  probabilities: z
    .object({ hungry: number, tired: number, belly_pain: number, burping: number, discomfort: number })
    .optional(),
  /** The likeliest of the `probabilities`. */
  dominantType: text,
  /** From 0 to 1. */
  confidence: number,
  /** From 0 to 10. */
  painLevel: number,
  analysisText: text,
  recommendations: z.array(z.string()).optional(),
  audioFeatures: z
    .object({
      /** In Hertz. */
      pitchMean: number,
      pitchVariability: number,
      cryBurstDuration: number,
      cryBurstCount: number,
      energyLevel: number,
      rhythmicPattern: flag,
    })
    .optional(),
});

export const babyCryAnalyzerApiEndpoints = {
  analyzeBabyCry: {
    description: 'Finds out why a baby cries. The recording is a complete file in Base64, its length in whole seconds.',
    body: z.object({ audioData: z.string(), userId, duration: z.number(), language: z.enum(['th', 'en', 'id']) }),
    response: z.object({
      success: z.boolean(),
      notBabyCry: flag,
      result: AnalysisResultSchema.optional(),
      error: text,
    }),
  },
  checkCreditsBabyCry: {
    body: z.object({ userId }),
    response: z.object({
      success: z.boolean(),
      credits: number,
      dailyAnalysisCount: number,
      referralCode: text,
      referralLink: text,
      error: text,
    }),
  },
  creditIntegrationBabyCry: {
    description: 'Takes the credit for an analysis.',
    body: z.object({ userId, action: z.literal('analyze') }),
    response: z.object({
      success: z.boolean(),
      /** If this is missing, the answer is no. */
      canProceed: flag,
      creditsRemaining: number,
      error: text,
    }),
  },
  generateReferralLinkBabyCry: {
    description: "The user's referral link, which earns credits for each friend.",
    body: z.object({ userId }),
    response: z.object({ success: z.boolean(), referralLink: text, referralCode: text, error: text }),
  },
} satisfies Declarations<typeof babyCryAnalyzerPaths>;
