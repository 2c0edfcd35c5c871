import { z } from 'zod';
import type { Declarations } from '@/api/declaration';
import type { spiritualWellnessPaths } from './paths';

const text = z.string();
const someText = text.optional();
const texts = z.array(text).optional();
const language = z.enum(['EN', 'TH', 'ID']).optional();
const userId = text;

const forecasts = {
  description: 'The forecasts of a day or a month by sign: all twelve, or the one that is asked for.',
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
  name: someText,
  /** Used to find the card's picture. */
  nameEn: someText,
  /** The meaning of its place in the spread, such as "Past". */
  position: someText,
  positionEn: someText,
  imageUrl: someText,
  meaning: someText,
  orientation: z.enum(['upright', 'reversed']).optional(),
});

/** `cardMeanings` are in the order of the cards. */
const interpretation = z.object({
  overall: someText,
  cardMeanings: texts,
  astrologicalConnections: someText,
  guidance: someText,
  affirmation: someText,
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

const placement = z.object({ sign: someText, interpretation: someText }).optional();

/** Any part of it may be missing. */
const report = z.object({
  corePersonality: z
    .object({ sunSign: placement, moonSign: placement, risingSign: placement, synthesis: someText })
    .optional(),
  emotionalDynamics: z
    .object({ loveStyle: someText, emotionalNeeds: someText, relationshipPatterns: someText })
    .optional(),
  careerPurpose: z
    .object({ professionalStrengths: someText, idealCareerPath: someText, lifePurpose: someText })
    .optional(),
  currentTransits: z.object({ currentEnergies: someText, opportunities: someText, challenges: someText }).optional(),
  innerPatterns: z.object({ karmicLessons: someText, healingPath: someText, transformationAreas: someText }).optional(),
  summary: z.object({ keyInsights: texts, affirmations: texts }).optional(),
});

const shareable = {
  description: 'Makes a web page of a reading, which lasts for a while.',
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
    description: 'What the stars say of somebody who was born at that time, at that place.',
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
