import type { QuizItemSchema, QuizQuestionSchema } from '@/api/quiz/schemas';
import type { QuizAnswers } from '../answers';
import { advance, viewOf, WIZARD_START, type WizardEvent, type WizardTask } from './wizard';

const ask = (key: string, type: QuizQuestionSchema['type'], more: Partial<QuizQuestionSchema> = {}) => ({
  key,
  type,
  text: `${key}?`,
  required: true,
  options: [{ value: 'x', label: 'X' }],
  ...more,
});

const after = (field: string, value: string) => ({ dependencies: [{ field, value, operator: 'equals' as const }] });

const quizzes: QuizItemSchema[] = [
  {
    quiz_type: 'retainer',
    title: 'A retainer',
    description: '',
    questions: [
      ask('hurry', 'radio', after('budget', '20000')),
      ask('sso', 'radio'),
      ask('budget', 'select'),
      ask('addons', 'checkbox', after('budget', '20000')),
      ask('insured', 'radio', after('sso', 'true')),
      ask('location', 'location', { required: false }),
    ],
  },
  {
    quiz_type: 'bare',
    title: 'No choices',
    description: '',
    questions: [ask('a', 'radio', { options: [] }), ask('b', 'radio')],
  },
  { quiz_type: 'empty', title: 'Nothing', description: '', questions: [] },
];

const choose = (saved: QuizAnswers | null = null): WizardEvent => ({ type: 'choose', quizType: 'retainer', saved });
const answer = (key: string, given: QuizAnswers[string]): WizardEvent => ({ type: 'answer', key, answer: given });
const next: WizardEvent = { type: 'next' };
const back: WizardEvent = { type: 'back' };

/** The question that is shown, with a "!" if it demands an answer, and the tasks of the last event. */
const play = (events: WizardEvent[], start = WIZARD_START) => {
  let wizard = start;
  let tasks: WizardTask[] = [];
  for (const event of events) [wizard, ...tasks] = advance(wizard, event, quizzes);
  const { question, count } = viewOf(wizard, quizzes);
  const complaint = wizard.unansweredKey ? '!' : '';
  return {
    wizard,
    tasks,
    place: `${question?.key}${complaint} ${wizard.step + 1}/${count}`,
    performed: tasks.map((task) => (task.type === 'track' ? task.event : task.type)),
  };
};

const SIAM = { description: 'BTS Siam', placeId: 'station-1' };
const cheap = [choose(), answer('sso', false), next, answer('budget', '5000')];
const dear = [choose(), answer('sso', null), next, answer('budget', '20000')];
const complete = [...cheap, next, answer('location', SIAM)];
const dearEnd = [...dear, next, answer('addons', ['x']), next, answer('location', SIAM), next];

test.each<[string, WizardEvent[], string, string[]]>([
  ['choosing a quiz shows its first question', [choose()], 'sso 1/3', ['save', 'quiz_type_selected']],
  [
    'saved answers are restored, and the quiz starts at its first question',
    [choose({ sso: true, budget: '5000' }), next, next],
    'location 3/3',
    ['quiz_step_completed', 'save'],
  ],
  ['a required question can’t be skipped', [choose(), next], 'sso! 1/3', []],
  [
    'a question without options can be skipped',
    [{ type: 'choose', quizType: 'bare', saved: null }, next, next],
    'b! 2/2',
    [],
  ],
  ['an answer clears the error', [choose(), next, answer('sso', null)], 'sso 1/3', []],
  ['a required question with checkboxes needs a tick', [...dear, next, answer('addons', []), next], 'addons! 4/5', []],
  ['an answer can add questions, even before its own', dear, 'budget 3/5', []],
  ['changing the answer removes the added questions', [...dear, answer('budget', '5000')], 'budget 2/3', []],
  [
    'before the end, the quiz returns to added questions without an answer',
    dearEnd,
    'hurry! 1/5',
    ['quiz_step_completed', 'save'],
  ],
  ['a late answer to the previous question is ignored', [...cheap, answer('sso', true), back], 'sso 1/3', ['save']],
  [
    'going back from the first question abandons the quiz',
    [choose(), back],
    'undefined 1/0',
    ['quiz_abandoned', 'forget'],
  ],
  ['going back before choosing a quiz leaves the page', [back], 'undefined 1/0', ['leave']],
  [
    'a quiz without questions has no next step',
    [{ type: 'choose', quizType: 'empty', saved: null }, next],
    'undefined 1/0',
    [],
  ],
  [
    'after the last question the places are located',
    [...complete, next],
    'location 3/3',
    ['quiz_step_completed', 'locate'],
  ],
  ['a double tap at the end locates the places once', [...complete, next, next], 'location 3/3', []],
])('%s', (_, events, place, performed) => {
  expect(play(events)).toMatchObject({ place, performed });
});

describe('locating the places when the answers are submitted', () => {
  const { wizard: ready } = play(complete);
  const found = { address: 'BTS Siam', lat: 13.7, lng: 100.5 };
  const located: WizardEvent = { type: 'located', answers: ready.answers, locations: { location: found } };

  test('opens the result with the coordinates, and keeps the chosen place in the quiz', () => {
    const { wizard, tasks } = play([next, located], ready);
    const answers = { sso: false, budget: '5000', location: found };
    expect(tasks.at(-1)).toEqual({ type: 'submit', quizType: 'retainer', answers });
    expect(play([next], wizard).tasks.at(-1)).toMatchObject({ type: 'locate', places: { location: SIAM } });
  });

  test.each<[string, WizardEvent[]]>([
    ['went back', [next, back, located]],
    ['chose another place', [next, answer('location', { ...SIAM }), next, located]],
    ['had left the page', [next, { type: 'missed' }, located]],
    ['has the result already', [next, located, located]],
  ])('ignores the coordinates if the user %s', (_, events) => {
    expect(play(events, ready).tasks).toEqual([]);
  });
});
