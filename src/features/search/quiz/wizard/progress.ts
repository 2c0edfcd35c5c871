import { fastRecord } from '@/platform/storage/fastRecord';
import type { QuizAnswers } from '../answers';

/** The stored answers of an unfinished quiz, or `null` if there are none. */
const progressOf = (quizType: string) => fastRecord<QuizAnswers | null>(`quiz_progress_${quizType}`, null);

export const saveQuizProgress = (quizType: string, answers: QuizAnswers) => progressOf(quizType).write(answers);
export const loadQuizProgress = (quizType: string) => progressOf(quizType).read();
export const clearQuizProgress = (quizType: string) => progressOf(quizType).remove();
