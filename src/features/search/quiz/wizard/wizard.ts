import type { QuizItemSchema, QuizQuestionSchema } from '@/api/quiz/schemas';
import { isSuggestion, type PlaceSuggestion, type QuizAnswers, type QuizLocationAnswer, ticksOf } from '../answers';

/** The user's progress in the quiz. */
type Wizard = {
  /** `undefined` while the user is choosing a quiz. */
  quizType?: string;
  step: number;
  answers: QuizAnswers;
  /** The question that the user tried to pass without a required answer. */
  unansweredKey?: string;
  /** All questions are answered, and the places among the answers are being located. */
  isSubmitting?: boolean;
};

export type WizardEvent =
  | { type: 'choose'; quizType: string; saved: QuizAnswers | null }
  | { type: 'answer'; key: string; answer: QuizAnswers[string] }
  | { type: 'next' }
  | { type: 'back' }
  /** The places among these answers have been located, if that was possible. */
  | { type: 'located'; answers: QuizAnswers; locations: Record<string, QuizLocationAnswer> }
  /** The user had left the page by then. The answers stay, and can be submitted again. */
  | { type: 'missed' };

/** The side effects that `useQuizWizard` performs, in this order. */
export type WizardTask =
  | { type: 'save'; quizType: string; answers: QuizAnswers }
  | { type: 'forget'; quizType: string }
  | { type: 'track'; event: string; properties: Record<string, string | number | boolean> }
  | { type: 'locate'; answers: QuizAnswers; places: Record<string, PlaceSuggestion> }
  | { type: 'submit'; quizType: string; answers: QuizAnswers }
  | { type: 'leave' };

export const WIZARD_START: Wizard = { step: 0, answers: {} };

const quizOf = ({ quizType }: Wizard, quizzes: QuizItemSchema[]) => quizzes.find((quiz) => quiz.quiz_type === quizType);

/** The questions whose conditions are met by these answers. */
const askedOf = ({ questions }: QuizItemSchema, answers: QuizAnswers) =>
  questions.filter(({ dependencies = [] }) => dependencies.every(({ field, value }) => answers[field] === value));

const isAnswered = ({ key, type, required, options = [] }: QuizQuestionSchema, answers: QuizAnswers) => {
  const answer = answers[key];
  if (type === 'location') return answer !== undefined && answer !== '';
  // A question without options can't be answered: it must not block the quiz.
  if (!required || options.length === 0) return true;
  return type === 'checkbox' ? ticksOf(answer).length > 0 : answer !== undefined && answer !== '';
};

/** The chosen quiz, its current question and the number of its questions. */
export const viewOf = (wizard: Wizard, quizzes: QuizItemSchema[]) => {
  const quiz = quizOf(wizard, quizzes);
  const asked = quiz ? askedOf(quiz, wizard.answers) : [];
  return { quiz, question: asked[wizard.step], count: asked.length };
};

const placesIn = ({ questions }: QuizItemSchema, answers: QuizAnswers) => {
  const places: Record<string, PlaceSuggestion> = {};
  for (const { key, type } of questions) {
    const answer = answers[key];
    if (type === 'location' && isSuggestion(answer)) places[key] = answer;
  }
  return places;
};

/** The next state of the quiz, and the tasks that follow from the event. Events that come too late change nothing. */
export const advance = (wizard: Wizard, event: WizardEvent, quizzes: QuizItemSchema[]): [Wizard, ...WizardTask[]] => {
  const { step, answers } = wizard;

  if (event.type === 'choose') {
    const { quizType, saved } = event;
    const restored = saved ?? {};
    const properties = { quiz_type: quizType, has_saved_progress: saved !== null };
    return [
      { quizType, step: 0, answers: restored },
      { type: 'save', quizType, answers: restored },
      { type: 'track', event: 'quiz_type_selected', properties },
    ];
  }

  const quiz = quizOf(wizard, quizzes);
  if (!quiz) return event.type === 'back' ? [wizard, { type: 'leave' }] : [wizard];
  const quizType = quiz.quiz_type;
  const asked = askedOf(quiz, answers);
  const question = asked[step];
  const moveTo = (next: number, unansweredKey?: string): Wizard => ({ quizType, step: next, answers, unansweredKey });
  const save: WizardTask = { type: 'save', quizType, answers };

  switch (event.type) {
    case 'answer': {
      if (event.key !== question?.key) return [wizard];
      const changed = { ...answers, [event.key]: event.answer };
      // The answer may remove questions before this one, which then moves up.
      const place = askedOf(quiz, changed).indexOf(question);
      return [{ quizType, step: Math.max(place, 0), answers: changed }];
    }

    case 'next': {
      if (!question || wizard.isSubmitting) return [wizard];
      if (!isAnswered(question, answers)) return [moveTo(step, question.key)];
      const properties = {
        quiz_type: quizType,
        step_index: step,
        question_key: question.key,
        question_type: question.type,
      };
      const track: WizardTask = { type: 'track', event: 'quiz_step_completed', properties };
      if (step < asked.length - 1) return [moveTo(step + 1), track, save];
      // Later answers may have added a question before them. It has to be answered now.
      const missing = asked.findIndex((earlier) => !isAnswered(earlier, answers));
      if (missing >= 0) return [moveTo(missing, asked[missing]?.key), track, save];
      return [
        { ...moveTo(step), isSubmitting: true },
        track,
        { type: 'locate', answers, places: placesIn(quiz, answers) },
      ];
    }

    case 'back': {
      if (step > 0) return [moveTo(step - 1), save];
      const properties = { quiz_type: quizType, step_index: 0 };
      return [WIZARD_START, { type: 'track', event: 'quiz_abandoned', properties }, { type: 'forget', quizType }];
    }

    case 'located': {
      if (!wizard.isSubmitting || event.answers !== answers) return [wizard];
      const properties = { quiz_type: quizType, step_count: asked.length };
      return [
        moveTo(step),
        { type: 'forget', quizType },
        { type: 'track', event: 'quiz_submitted', properties },
        { type: 'submit', quizType, answers: { ...answers, ...event.locations } },
      ];
    }

    case 'missed':
      return [moveTo(step)];
  }
};
