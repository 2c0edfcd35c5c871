import { isKnown } from '@/base/numberFormatter';
import type { AnalysisResult } from '../api/babyCryAnalyzerApiClient';

/** The reasons for crying, with the background gradients of their pictures. */
export const CRY_TYPES = {
  hungry: ['#FFB347', '#FF8C42'],
  tired: ['#7B68EE', '#6A5ACD'],
  belly_pain: ['#FF6B6B', '#FF4757'],
  burping: ['#70A1FF', '#5C7CFA'],
  discomfort: ['#FFA502', '#FF7502'],
} as const;

export type CryType = keyof typeof CRY_TYPES;

/** An unknown reason is drawn as discomfort. */
export const cryTypeOf = (type: string | undefined): CryType =>
  type !== undefined && Object.hasOwn(CRY_TYPES, type) ? (type as CryType) : 'discomfort';

/** In percent. A second reason that is less likely isn't shown. */
const RUNNER_UP_THRESHOLD = 15;

/** Likeliest first. Equal ones keep the service's order. */
export const rankReasons = ({ probabilities = {} }: AnalysisResult) =>
  Object.entries(probabilities)
    .flatMap(([type, score]) => (isKnown(score) ? [{ type, score }] : []))
    .sort((a, b) => b.score - a.score);

/** The main reason according to the service, or else the likeliest one. */
export const mainReasonOf = (result: AnalysisResult) => result.dominantType ?? rankReasons(result)[0]?.type;

/** The second likeliest reason, if it is likely enough to be shown. */
export const getRunnerUpResult = (result: AnalysisResult) => {
  const second = rankReasons(result)[1];
  return second && second.score >= RUNNER_UP_THRESHOLD && second.type !== mainReasonOf(result) ? second : undefined;
};
