import { View } from 'react-native';
import type { QuizQuestionSchema } from '@/api/quiz/schemas';
import { type QuizAnswer, ticksOf } from '../answers';
import { RisingView } from '../RisingView';
import { OptionCard } from './OptionCard';

type Props = {
  question: QuizQuestionSchema;
  answer: QuizAnswer | undefined;
  onAnswer: (answer: QuizAnswer) => void;
};

const toggled = (ticks: string[], tick: string) =>
  ticks.includes(tick) ? ticks.filter((other) => other !== tick) : [...ticks, tick];

/** A question with options, of which one or several can be chosen. */
export const ChoiceQuestion = ({ question: { type, options = [] }, answer, onAnswer }: Props) => {
  const isCheckbox = type === 'checkbox';
  return (
    <View role={isCheckbox ? 'group' : 'radiogroup'} style={{ gap: 10 }}>
      {options.map(({ value = null, label }, index) => {
        // Only the options of "radio" questions may have values other than strings.
        if (type !== 'radio' && typeof value !== 'string') return null;
        const isTicked = isCheckbox && typeof value === 'string';
        return (
          <RisingView key={String(value) + typeof value} index={index}>
            <OptionCard
              kind={isCheckbox ? 'checkbox' : 'radio'}
              label={label}
              isChosen={isTicked ? ticksOf(answer).includes(value) : answer === value}
              onPress={() => onAnswer(isTicked ? toggled(ticksOf(answer), value) : value)}
            />
          </RisingView>
        );
      })}
    </View>
  );
};
