import type { QuizAnswers } from './answers';
import { formatQuizAnswers } from './api/formatQuizAnswers';
import { searchOf } from './result/searchOf';

const location = { address: 'BTS Siam', lat: 13.7, lng: 100.5 };

test('leaves the location out of the submitted answers', () => {
  const answers = { budget: '5000', extras: ['x', 'y'], sso: false, note: null, location, place: undefined };
  expect(formatQuizAnswers(answers)).toEqual({ budget: '5000', x: 'true', y: 'true', sso: 'false' });
});

test.each<[QuizAnswers, object, object | undefined]>([
  [{ budget: '5000', sso: false, location }, { budget: '5000', sso: false, user_location: '13.7,100.5' }, undefined],
  [{ addons: ['parking', 'parking'], sso: null, other: 'x' }, {}, { parking: true }],
  [{ addons: [], location: { ...location, lat: null } }, {}, {}],
  [{ location: { ...location, lng: 0 }, budget: '' }, {}, undefined],
])('turns the answers %j into a search', (answers, queries, addonQueries) => {
  expect(searchOf('retainer', answers)).toEqual({ queries: { quiz_type: 'retainer', ...queries }, addonQueries });
});
