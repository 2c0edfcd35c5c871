import { View } from 'react-native';
import type { QuizQuestionSchema } from '@/api/quiz/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { FormError } from '@/elements/inputs/FormError';
import type { QuizAnswer } from '../answers';
import { ChoiceQuestion } from './ChoiceQuestion';
import { LocationQuestion } from './LocationQuestion';

type Props = {
  question: QuizQuestionSchema;
  answer: QuizAnswer | undefined;
  /** The user has tried to go on without a required answer. */
  isRefused: boolean;
  onAnswer: (answer: QuizAnswer) => void;
};

export const QuizStepInput = ({ question, answer, isRefused, onAnswer }: Props) => {
  const { i18n } = useI18n();
  return (
    <View>
      {question.type === 'location' ? (
        <LocationQuestion answer={answer} onAnswer={onAnswer} />
      ) : (
        <ChoiceQuestion question={question} answer={answer} onAnswer={onAnswer} />
      )}
      {isRefused && <FormError errors={[i18n.t('validations.answer_required', { name: question.text })]} />}
    </View>
  );
};
