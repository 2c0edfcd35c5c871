import type { QuizOptionSchema } from '@/api/quiz/schemas';

/** Where the user wants a clinic. A place from the search has no coordinates if it couldn't be located. */
export type QuizLocationAnswer = { address: string; lat: number | null; lng: number | null };

/** A place chosen in the search. Its coordinates are looked up when the answers are complete. */
export type PlaceSuggestion = { description: string; placeId: string };

export type QuizAnswer = QuizOptionSchema['value'] | string[] | QuizLocationAnswer | PlaceSuggestion;

/** The answers, by the keys of their questions. */
export type QuizAnswers = Record<string, QuizAnswer | undefined>;

/** The ticked options of a question that allows several. */
export const ticksOf = (answer: QuizAnswer | undefined) => (Array.isArray(answer) ? answer : []);

export const isSuggestion = (answer: QuizAnswer | undefined): answer is PlaceSuggestion =>
  typeof answer === 'object' && answer !== null && 'placeId' in answer;

export const isLocation = (answer: QuizAnswer | undefined): answer is QuizLocationAnswer =>
  typeof answer === 'object' && answer !== null && 'lat' in answer;
