import type { TextKey } from '@/base/texts/table';

/** The scanner's texts about waiting, without the words that all of them begin with. */
export type LoadingKey<Key = TextKey> = Key extends `face_skin_scanner.${infer Name extends `loading_${string}`}`
  ? Name
  : never;

/** What is said while something is made; nobody knows how far it really is. */
export type LoadingFeatureConfig = {
  title: LoadingKey;
  time: LoadingKey;
  /** The labels under the photo and under the place of the result. */
  now: LoadingKey;
  future: LoadingKey;
  stages: readonly [LoadingKey, ...LoadingKey[]];
  /** The percentages at which the next stage begins. */
  thresholds?: readonly number[];
  showScanAnimation?: boolean;
  /** Two photos are compared, or make a family. */
  layout?: 'versus' | 'family';
};

/** The transforms say theirs in their own records. */
export const LOADING_FEATURE_CONFIG = {
  skinAnalysis: {
    title: 'loading_analyzing_skin',
    time: 'loading_time_60s',
    now: 'loading_your_photo',
    future: 'loading_results',
    showScanAnimation: true,
    thresholds: [20, 40, 60, 80],
    stages: [
      'loading_detecting_features',
      'loading_examining_skin',
      'loading_analyzing_texture',
      'loading_generating_assessment',
      'loading_finalizing_results',
    ],
  },
  skinComparison: {
    title: 'loading_comparing_skin',
    time: 'loading_time_90s',
    now: 'loading_original',
    future: 'loading_results',
    showScanAnimation: true,
    thresholds: [25, 50, 75],
    stages: [
      'loading_analyzing_face_a',
      'loading_analyzing_face_b',
      'loading_comparing_attributes',
      'loading_generating_comparison',
    ],
    layout: 'versus',
  },
  futureVisualization: {
    title: 'loading_creating_future',
    time: 'loading_time_60s',
    now: 'loading_now',
    future: 'loading_future',
    thresholds: [20, 40, 60, 80],
    stages: [
      'loading_analyzing_concerns',
      'loading_mapping_improvements',
      'loading_generating_future_look',
      'loading_applying_skincare',
      'loading_finalizing_visualization',
    ],
  },
  babyGenerator: {
    title: 'loading_generating_baby',
    time: 'loading_time_60s',
    now: 'loading_original',
    future: 'loading_results',
    thresholds: [25, 50, 75],
    stages: [
      'loading_analyzing_parents',
      'loading_blending_traits',
      'loading_creating_baby',
      'loading_adding_adorable',
    ],
    layout: 'family',
  },
} as const satisfies Record<string, LoadingFeatureConfig>;

/** The stage at a percentage: a whole number, as it is shown. */
export const stageAt = (
  { stages, thresholds = [30, 60, 85] }: Pick<LoadingFeatureConfig, 'stages' | 'thresholds'>,
  percent: number,
) => stages[thresholds.filter((threshold) => percent >= threshold).length] ?? stages[0];
