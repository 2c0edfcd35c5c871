/*
 * Builds the quiz stack from a route map that ties `details` and `result` to their screens, typed
 * by `QuizStackParams`.
 */
import type { QuizStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { QuizDetailsScreen } from './quiz/QuizDetailsScreen';
import { QuizResultScreen } from './quiz/result/QuizResultScreen';

export default createFeatureStack<QuizStackParams>({ details: QuizDetailsScreen, result: QuizResultScreen });
