import type { TextKey } from '@/base/texts/table';
import type { LoadingFeatureType } from '../features/LoadingFeatureType';

type LoadingKey<Key = TextKey> = Key extends `face_skin_scanner.${infer Name extends `loading_${string}`}`
  ? Name
  : never;

type LoadingFeatureConfig = {
  title: LoadingKey;
  time: LoadingKey;
  /** Under the photo, and under what is not there yet. */
  now: LoadingKey;
  future: LoadingKey;
  stages: readonly [LoadingKey, ...LoadingKey[]];
  /** The percentages at which the next stage begins. */
  thresholds?: readonly number[];
  showScanAnimation?: boolean;
};

/** What is said while a picture is made; nobody knows how far it really is. */
export const LOADING_FEATURE_CONFIG: Record<LoadingFeatureType, LoadingFeatureConfig> = {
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
  },
  futureSelf: {
    title: 'loading_future_self',
    time: 'loading_time_45s',
    now: 'loading_now',
    future: 'loading_future',
    stages: [
      'loading_analyzing_features',
      'loading_applying_age',
      'loading_generating_future',
      'loading_adding_details',
    ],
  },
  genderSwap: {
    title: 'loading_transforming',
    time: 'loading_time_45s',
    now: 'loading_original',
    future: 'loading_transformed',
    stages: ['loading_analyzing_structure', 'loading_applying_features', 'loading_refining', 'loading_adding_touches'],
  },
  petTwin: {
    title: 'loading_finding_pet',
    time: 'loading_time_45s',
    now: 'loading_you',
    future: 'loading_pet_twin',
    stages: ['loading_analyzing_features', 'loading_searching_pets', 'loading_creating_pet', 'loading_finishing'],
  },
  kpopTransform: {
    title: 'loading_becoming_kpop',
    time: 'loading_time_45s',
    now: 'loading_original',
    future: 'loading_kpop_idol',
    stages: ['loading_analyzing_face', 'loading_styling_makeup', 'loading_applying_idol', 'loading_perfecting'],
  },
  animeTransform: {
    title: 'loading_creating_anime',
    time: 'loading_time_45s',
    now: 'loading_original',
    future: 'loading_anime',
    stages: [
      'loading_analyzing_features',
      'loading_applying_anime',
      'loading_adding_character',
      'loading_final_render',
    ],
  },
  thaiEraTransform: {
    title: 'loading_time_traveling',
    time: 'loading_time_45s',
    now: 'loading_original',
    future: 'loading_era_look',
    stages: ['loading_analyzing_features', 'loading_applying_era', 'loading_adding_period', 'loading_completing'],
  },
  bridalTransform: {
    title: 'loading_creating_bridal',
    time: 'loading_time_45s',
    now: 'loading_original',
    future: 'loading_bridal',
    stages: [
      'loading_analyzing_features',
      'loading_applying_bridal',
      'loading_adding_elegant',
      'loading_final_touches',
    ],
  },
  passportPhoto: {
    title: 'loading_creating_passport',
    time: 'loading_time_30s',
    now: 'loading_original',
    future: 'loading_passport',
    stages: [
      'loading_detecting_face',
      'loading_adjusting_background',
      'loading_applying_requirements',
      'loading_final_adjustments',
    ],
  },
  hairstyle: {
    title: 'loading_styling_hair',
    time: 'loading_time_45s',
    now: 'loading_original',
    future: 'loading_new_style',
    stages: [
      'loading_analyzing_face_shape',
      'loading_applying_hairstyle',
      'loading_blending',
      'loading_adding_touches',
    ],
  },
};

/** The stage at a percentage: a whole number, as it is shown. */
export const stageAt = ({ stages, thresholds = [30, 60, 85] }: LoadingFeatureConfig, percent: number) =>
  stages[thresholds.filter((threshold) => percent >= threshold).length] ?? stages[0];
