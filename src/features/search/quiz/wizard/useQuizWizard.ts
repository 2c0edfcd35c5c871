import { useRef, useState } from 'react';
import type { QuizItemSchema } from '@/api/quiz/schemas';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { reportError } from '@/platform/errorReports/reportError';
import type { PlaceSuggestion, QuizAnswers, QuizLocationAnswer } from '../answers';
import { formatQuizAnswers } from '../api/formatQuizAnswers';
import { quizDataClient } from '../api/quizDataClient';
import { locatePlace } from '../places/locatePlace';
import { clearQuizProgress, loadQuizProgress, saveQuizProgress } from './progress';
import { advance, viewOf, WIZARD_START, type WizardEvent, type WizardTask } from './wizard';

type Input = {
  quizzes: QuizItemSchema[];
  /** The slug of the quiz's category. */
  slug: string;
  /** Whether the page is still in front when the answers are ready. */
  isHere: () => boolean;
  onSubmit: (quizType: string, answers: QuizAnswers) => void;
  onLeave: () => void;
};

const locateAll = async (places: Record<string, PlaceSuggestion>) => {
  const locations: Record<string, QuizLocationAnswer> = {};
  for (const [key, place] of Object.entries(places)) locations[key] = await locatePlace(place);
  return locations;
};

/** Runs the quiz: passes each event to `advance`, and performs the tasks that it returns. */
export const useQuizWizard = ({ quizzes, slug, isHere, onSubmit, onLeave }: Input) => {
  const [wizard, setWizard] = useState(WIZARD_START);
  /** The newest state. `wizard` is out of date if presses come faster than the page is rendered. */
  const latest = useRef(WIZARD_START);

  const handle = (event: WizardEvent) => {
    const [next, ...tasks] = advance(latest.current, event, quizzes);
    latest.current = next;
    setWizard(next);
    for (const task of tasks) perform(task);
  };

  const perform = (task: WizardTask) => {
    switch (task.type) {
      case 'save':
        return saveQuizProgress(task.quizType, task.answers);
      case 'forget':
        return clearQuizProgress(task.quizType);
      case 'track':
        return captureAnalyticsEvent(task.event, task.properties);
      case 'locate':
        return locateAll(task.places).then((locations) =>
          handle(isHere() ? { type: 'located', answers: task.answers, locations } : { type: 'missed' }),
        );
      case 'submit':
        // Not awaited: the quiz goes on even if this fails.
        quizDataClient
          .post('/submit', { quiz_type: `${slug}_quiz`, type: task.quizType, ...formatQuizAnswers(task.answers) })
          .catch(reportError);
        return onSubmit(task.quizType, task.answers);
      case 'leave':
        return onLeave();
    }
  };

  return {
    ...wizard,
    ...viewOf(wizard, quizzes),
    choose: (quizType: string) => handle({ type: 'choose', quizType, saved: loadQuizProgress(quizType) }),
    answer: (key: string, answer: QuizAnswers[string]) => handle({ type: 'answer', key, answer }),
    next: () => handle({ type: 'next' }),
    back: () => handle({ type: 'back' }),
  };
};

export type QuizWizard = ReturnType<typeof useQuizWizard>;
