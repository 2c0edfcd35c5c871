import { z } from 'zod';
import type { Declarations } from '@/api/declaration';
import type { spiritualWellnessPaths } from './paths';

/** Required, unlike the constant of this name in other tools. */
const text = z.string();
const optionalText = text.optional();
const texts = z.array(text).optional();
const language = z.enum(['EN', 'TH', 'ID']).optional();
const userId = text;

const forecasts = {
  description: 'The forecasts for a day or a month: for all twelve signs, or only for the requested one.',
  queries: { type: z.enum(['daily', 'monthly']), language, sign: text.optional() },
  response: z.object({
    success: z.boolean(),
    forecasts: z
      .record(
        text,
        z
          .object({
            sign: text,
            /** Paragraphs between "<p>" and "</p>". */
            forecast: text,
            date: text,
          })
          .partial(),
      )
      .optional(),
  }),
};

const spreadType = z.enum(['single', 'three-card', 'five-card', 'celtic-cross']);

const card = z.object({
  name: optionalText,
  /** Used to find the card's picture. */
  nameEn: optionalText,
  /** The meaning of its place in the spread, such as "Past". */
  position: optionalText,
  positionEn: optionalText,
  imageUrl: optionalText,
  meaning: optionalText,
  orientation: z.enum(['upright', 'reversed']).optional(),
});

/** `cardMeanings` are in the order of the cards. */
const interpretation = z.object({
  overall: optionalText,
  cardMeanings: texts,
  astrologicalConnections: optionalText,
  guidance: optionalText,
  affirmation: optionalText,
});

const BirthDataSchema = z.object({
  gender: z.enum(['female', 'male', 'other']),
  /** "1990-06-06" */
  dateOfBirth: text,
  /** "07:05 PM" */
  birthTime: text.optional(),
  birthLocation: z
    .object({
      city: text,
      country: text,
      coordinates: z.object({ lat: z.number(), lng: z.number() }).optional(),
    })
    .optional(),
});

const placement = z.object({ sign: optionalText, interpretation: optionalText }).optional();

/** Any part of it may be missing. */
const report = z.object({
  corePersonality: z
    .object({ sunSign: placement, moonSign: placement, risingSign: placement, synthesis: optionalText })
    .optional(),
  emotionalDynamics: z
    .object({ loveStyle: optionalText, emotionalNeeds: optionalText, relationshipPatterns: optionalText })
    .optional(),
  careerPurpose: z
    .object({ professionalStrengths: optionalText, idealCareerPath: optionalText, lifePurpose: optionalText })
    .optional(),
  currentTransits: z
    .object({ currentEnergies: optionalText, opportunities: optionalText, challenges: optionalText })
    .optional(),
  innerPatterns: z
    .object({ karmicLessons: optionalText, healingPath: optionalText, transformationAreas: optionalText })
    .optional(),
  summary: z.object({ keyInsights: texts, affirmations: texts }).optional(),
});

const shareable = {
  description: 'Creates a temporary web page for a reading.',
  body: z.object({ userId, type: z.enum(['personal', 'tarot']), data: z.unknown() }),
  response: z.object({
    success: z.boolean(),
    shareId: text.optional(),
    shareUrl: text.optional(),
    expiresAt: text.optional(),
    error: text.optional(),
  }),
};

export const spiritualWellnessApiEndpoints = {
  getForecasts: forecasts,
  getForecastsIndo: forecasts,
  generateTarotReading: {
    description: 'Draws cards and explains them.',
    body: z.object({ userId, spreadType, language }),
    response: z.object({
      success: z.boolean(),
      readingId: text.optional(),
      spreadType: spreadType.optional(),
      cards: z.array(card).optional(),
      interpretation: interpretation.optional(),
      timestamp: text.optional(),
      source: text.optional(),
    }),
  },
  generatePersonalReading: {
    description: "A reading for someone's time and place of birth.",
    body: z.object({ userId, birthData: BirthDataSchema, language }),
    response: z.object({
      success: z.boolean(),
      reportId: text.optional(),
      report: report.optional(),
      generatedAt: text.optional(),
    }),
  },
  generateShareableReading: shareable,
  generateShareableReadingIndo: shareable,
} satisfies Declarations<typeof spiritualWellnessPaths>;
