import { parseUpdateOutcome } from './parseUpdateOutcome';

const own = (detail: { status: string; predictionsCount?: number; reason?: string }) => ({
  details: [{ userId: 'mali', ...detail }],
});

test.each([
  [own({ status: 'success', predictionsCount: 3 }), 'updated'],
  [own({ status: 'skipped', predictionsCount: 3 }), 'updated'],
  [own({ status: 'skipped' }), 'more_data_needed'],
  [own({ status: 'success', predictionsCount: 0, reason: 'Not enough periods' }), 'more_data_needed'],
  [own({ status: 'success', reason: 'not enough periods' }), 'processed'],
  [{ details: [] }, 'processed'],
  [undefined, 'processed'],
])('the outcome of %j is %s', (results, outcome) => {
  expect(parseUpdateOutcome(results)).toBe(outcome);
});
