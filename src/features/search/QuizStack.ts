import type { QuizStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { QuizDetailsScreen } from './quiz/QuizDetailsScreen';
import { QuizResultScreen } from './quiz/result/QuizResultScreen';

export default stackOf<QuizStackParams>({ details: QuizDetailsScreen, result: QuizResultScreen });
