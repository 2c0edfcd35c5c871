/*
 * Checks the ranking of reasons, the choice of the runner-up and the limits of the pain scale,
 * using plain values and no rendering.
 */
import { getRunnerUpResult, rankReasons } from './cryTypes';
import { painLevelOf } from './painLevels';

/**
 * Tired and discomfort are equal on purpose, with others between them, so that the test notices if
 * equal reasons swap places.
 */
const reasons = { hungry: 40, tired: 15, belly_pain: 20, burping: 10, discomfort: 15 };

test('sorts reasons by probability, and keeps the order of equal ones', () => {
  const ranked = rankReasons({ probabilities: reasons }).map(({ type }) => type);
  expect(ranked).toEqual(['hungry', 'belly_pain', 'tired', 'discomfort', 'burping']);
});

// The limit of 15 is included: 15 gives a runner-up and 14 doesn't. In the tie at 50, tired comes
// second but is already the main reason, so nothing is left to show.
test.each([
  ['above the threshold', { dominantType: 'hungry', probabilities: reasons }, { type: 'belly_pain', score: 20 }],
  [
    'at the threshold',
    { dominantType: 'hungry', probabilities: { hungry: 85, tired: 15 } },
    { type: 'tired', score: 15 },
  ],
  ['below the threshold', { dominantType: 'hungry', probabilities: { hungry: 86, tired: 14 } }, undefined],
  ['same as the main reason', { dominantType: 'tired', probabilities: { hungry: 50, tired: 50 } }, undefined],
  ['no probabilities', { dominantType: 'tired' }, undefined],
])('the second likeliest reason: %s', (_, result, runnerUp) => {
  expect(getRunnerUpResult(result)).toEqual(runnerUp);
});

// 6.5 and 6.96 round up to the colour of level 7 yet aren't high, which pins down that the warning
// goes by the exact score. 12 and -3 are brought back to the ends of the scale.
test.each([
  [6.5, { score: 6.5, index: 7, color: '#F44336', isHigh: false }],
  [6.96, { score: 6.96, index: 7, color: '#F44336', isHigh: false }],
  [7, { score: 7, index: 7, color: '#F44336', isHigh: true }],
  [12, { score: 10, index: 10, color: '#673AB7', isHigh: true }],
  [-3, { score: 0, index: 0, color: '#4CAF50', isHigh: false }],
])('the score and colour of pain level %d', (level, shown) => {
  expect(painLevelOf(level)).toEqual(shown);
});
