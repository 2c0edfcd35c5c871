import type { QuizAnswers } from '../answers';

type Entry = [name: string, text: string];

/** One entry per answer, or one per tick if a question allows several. The location is left out. */
const entriesOf = ([key, answer]: [string, QuizAnswers[string]]): Entry[] => {
  if (Array.isArray(answer)) return answer.filter((tick) => typeof tick === 'string').map((tick) => [tick, 'true']);
  return answer === undefined || answer === null || typeof answer === 'object' ? [] : [[key, String(answer)]];
};

export const formatQuizAnswers = (answers: QuizAnswers): Record<string, string> =>
  Object.fromEntries(Object.entries(answers).flatMap(entriesOf));
