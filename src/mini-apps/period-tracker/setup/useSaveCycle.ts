import { useI18n } from '@/base/texts/useI18n';
import { isHealthUser } from '@/health/healthUser';
import { showAlert } from '@/platform/alerts/showAlert';
import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { asLocale } from '../asLocale';
import type { PeriodTracker } from '../state/usePeriodTracker';
import type { CycleFacts } from './PredictionModal';

const DAYS_AHEAD = 90;

/** Has the first predictions made, and shows them. Fails when there are none. */
export const useSaveCycle = ({ userId, refreshEntries }: Pick<PeriodTracker, 'userId' | 'refreshEntries'>) => {
  const { i18n, lang } = useI18n();
  return async (facts: CycleFacts) => {
    const answer = await periodTrackerApiClient.post('/periodTrackerPredictPeriod/onboarding', {
      userId,
      userProfile: facts,
      predictionDays: DAYS_AHEAD,
      locale: asLocale(lang),
    });
    if (answer?.success !== true) throw new ExpectedError('Failed to generate predictions');
    await periodTrackerApiClient.patch(
      '/periodTrackerCrud/users/profile',
      { ...facts, hasCompletedOnboarding: true },
      { queries: { userId } },
    );
    // They are made, whether they can be read right now or not.
    await refreshEntries().catch(reportError);
    if (!isHealthUser(userId)) return;
    showAlert(i18n.t('period_tracker.success'), i18n.t('period_tracker.prediction.predictions_generated'));
  };
};
