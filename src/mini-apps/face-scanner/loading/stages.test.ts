import { LOADING_FEATURE_CONFIG, stageAt } from './stages';

test.each([
  ['skinAnalysis', 0, 'loading_detecting_features'],
  ['skinAnalysis', 20, 'loading_examining_skin'],
  ['skinComparison', 49, 'loading_analyzing_face_b'],
  ['futureSelf', 29, 'loading_analyzing_features'],
  ['futureSelf', 30, 'loading_applying_age'],
  ['hairstyle', 100, 'loading_adding_touches'],
] as const)('%s at %i percent', (feature, percent, stage) => {
  expect(stageAt(LOADING_FEATURE_CONFIG[feature], percent)).toBe(stage);
});
