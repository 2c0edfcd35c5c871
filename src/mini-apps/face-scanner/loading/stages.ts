import type { TextKey } from '@/base/texts/table';

/** The text keys for the loading page, without "face_skin_scanner.". */
export type LoadingKey<Key = TextKey> = Key extends `face_skin_scanner.${infer Name extends `loading_${string}`}`
  ? Name
  : never;

/** What the loading page shows. The stages follow the estimated progress, as the service doesn't report any. */
export type LoadingFeatureConfig = {
  title: LoadingKey;
  time: LoadingKey;
  /** The labels below the photo and below the placeholder for the result. */
  now: LoadingKey;
  future: LoadingKey;
  stages: readonly [LoadingKey, ...LoadingKey[]];
  /** The percentages at which the next stage begins. */
  thresholds?: readonly number[];
  showScanAnimation?: boolean;
  /** For two photos: "versus" compares them, "family" shows them as the parents of a boy and a girl. */
  layout?: 'versus' | 'family';
};

/** For all tools but the transforms, which have theirs in `transforms/catalogue`. */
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

/** The stage at a percentage. Pass the rounded percentage that the page shows. */
export const stageAt = (
  { stages, thresholds = [30, 60, 85] }: Pick<LoadingFeatureConfig, 'stages' | 'thresholds'>,
  percent: number,
) => stages[thresholds.filter((threshold) => percent >= threshold).length] ?? stages[0];
