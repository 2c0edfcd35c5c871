import type { PersonalReport } from '../api/spiritualWellnessApiClient';

/**
 * The report's sections in their order. `parts` are the texts with a heading of their own: the field, and the heading's text key.
 */
export const REPORT_SECTIONS = [
  { key: 'corePersonality', text: 'core_personality', picture: 'lego.png', parts: [] },
  {
    key: 'emotionalDynamics',
    text: 'emotional_dynamics',
    picture: 'love-chat.png',
    parts: [
      ['loveStyle', 'love_style'],
      ['emotionalNeeds', 'emotional_needs'],
      ['relationshipPatterns', 'relationship_patterns'],
    ],
  },
  {
    key: 'careerPurpose',
    text: 'career_purpose',
    picture: 'target.png',
    parts: [
      ['professionalStrengths', 'professional_strengths'],
      ['idealCareerPath', 'ideal_career_path'],
      ['lifePurpose', 'life_purpose'],
    ],
  },
  {
    key: 'currentTransits',
    text: 'current_transits',
    picture: 'planets-stars.png',
    parts: [
      ['currentEnergies', 'current_energies'],
      ['opportunities', 'opportunities'],
      ['challenges', 'challenges'],
    ],
  },
  {
    key: 'innerPatterns',
    text: 'inner_patterns',
    picture: 'hand-with-plant.png',
    parts: [
      ['karmicLessons', 'karmic_lessons'],
      ['healingPath', 'healing_path'],
      ['transformationAreas', 'transformation_areas'],
    ],
  },
  { key: 'summary', text: 'summary', picture: 'lotus-flower.png', parts: [] },
] as const satisfies {
  key: keyof PersonalReport;
  text: string;
  picture: string;
  parts: (readonly [string, string])[];
}[];

export type ReportSection = (typeof REPORT_SECTIONS)[number];

export const PLACEMENTS = [
  ['sunSign', 'sun_sign', '\u2600\uFE0F'],
  ['moonSign', 'moon_sign', '\u{1F319}'],
  ['risingSign', 'rising_sign', '\u2B06\uFE0F'],
] as const;
