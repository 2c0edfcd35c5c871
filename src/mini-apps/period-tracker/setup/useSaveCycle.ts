import { useI18n } from '@/base/texts/useI18n';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { asLocale } from '../asLocale';
import type { PeriodTracker } from '../state/usePeriodTracker';
import type { CycleFacts } from './PredictionModal';

const DAYS_AHEAD = 90;

/** Has the first predictions made, and shows them. Fails when there are none. */
export const useSaveCycle = ({ userId, refreshEntries }: Pick<PeriodTracker, 'userId' | 'refreshEntries'>) => {
  const { lang } = useI18n();
  return async (facts: CycleFacts) => {
    // Before there are predictions: what fails once they are made would be called their failure.
    await periodTrackerApiClient.patch(
      '/periodTrackerCrud/users/profile',
      { ...facts, hasCompletedOnboarding: true },
      { queries: { userId } },
    );
    const answer = await periodTrackerApiClient.post('/periodTrackerPredictPeriod/onboarding', {
      userId,
      userProfile: facts,
      predictionDays: DAYS_AHEAD,
      locale: asLocale(lang),
    });
    if (answer?.success !== true) throw new ExpectedError('Failed to generate predictions');
    await refreshEntries();
  };
};
