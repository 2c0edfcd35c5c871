import type { QuizOptionSchema } from '@/api/quiz/schemas';

/** Where the person wants a clinic. A place that was searched for may turn out to have no position. */
export type QuizLocationAnswer = { address: string; lat: number | null; lng: number | null };

/** A place that was picked from the search; its position is asked for when the answers are handed in. */
export type PlaceSuggestion = { description: string; placeId: string };

export type QuizAnswer = QuizOptionSchema['value'] | string[] | QuizLocationAnswer | PlaceSuggestion;

/** What was answered, by the questions' keys. */
export type QuizAnswers = Record<string, QuizAnswer | undefined>;

/** The ticks of a question with several answers. */
export const ticksOf = (answer: QuizAnswer | undefined) => (Array.isArray(answer) ? answer : []);

export const isSuggestion = (answer: QuizAnswer | undefined): answer is PlaceSuggestion =>
  typeof answer === 'object' && answer !== null && 'placeId' in answer;

export const isLocation = (answer: QuizAnswer | undefined): answer is QuizLocationAnswer =>
  typeof answer === 'object' && answer !== null && 'lat' in answer;
