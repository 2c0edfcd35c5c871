import { transforms } from '../transforms/catalogue/transforms';
import { LOADING_FEATURE_CONFIG, stageAt } from './stages';

const waitings = {
  ...LOADING_FEATURE_CONFIG,
  futureSelf: transforms.futureSelf.waiting,
  hairstyle: transforms.hairstyle.waiting,
};

test.each([
  ['skinAnalysis', 0, 'loading_detecting_features'],
  ['skinAnalysis', 20, 'loading_examining_skin'],
  ['skinComparison', 49, 'loading_analyzing_face_b'],
  ['futureSelf', 29, 'loading_analyzing_features'],
  ['futureSelf', 30, 'loading_applying_age'],
  ['hairstyle', 100, 'loading_adding_touches'],
] as const)('the loading stage of %s at %i percent', (feature, percent, stage) => {
  expect(stageAt(waitings[feature], percent)).toBe(stage);
});
