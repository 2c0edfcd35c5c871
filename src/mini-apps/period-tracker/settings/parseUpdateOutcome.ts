import type { PeriodAnswer } from '../api/periodTrackerApiClient';

/** The outcome of a prediction update. */
export const parseUpdateOutcome = (results: PeriodAnswer<'forcePredictionUpdate'>['results']) => {
  const own = results?.details?.[0];
  if ((own?.predictionsCount ?? 0) > 0) return 'updated';
  return own?.status === 'skipped' || own?.reason?.includes('Not enough') ? 'more_data_needed' : 'processed';
};
