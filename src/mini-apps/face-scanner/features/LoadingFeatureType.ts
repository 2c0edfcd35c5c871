import type { TransformKind } from '../api/types';

/** The kinds of work that the waiting page can show. */
export type LoadingFeatureType =
  'skinAnalysis' | 'skinComparison' | 'futureVisualization' | 'babyGenerator' | TransformKind;
