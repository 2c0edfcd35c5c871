import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const QuizStack = () => <ComingSoonScreen />;

export default QuizStack;
