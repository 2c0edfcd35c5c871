import { useI18n } from '@/base/texts/useI18n';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { changeProfile } from '../state/changeProfile';
import { fetchPeriodEntries } from '../state/fetchPeriodEntries';
import type { PeriodTracker } from '../state/usePeriodTracker';
import type { CycleFacts } from './PredictionModal';

const DAYS_AHEAD = 90;

/** Returns a function that saves the facts about the cycle and shows the first predictions. It rejects if there are none. */
export const useSaveCycle = ({ userId, entries, refreshEntries }: PeriodTracker) => {
  const { t, lang } = useI18n('period_tracker');
  const about = t('prediction.title');
  return async (facts: CycleFacts) => {
    const known = entries?.map(({ id }) => id);
    const findResult = async () => {
      const found = await fetchPeriodEntries(userId);
      const isDone = known && found.some(({ id, isPrediction }) => isPrediction && !known.includes(id));
      return isDone ? { success: true } : undefined;
    };
    const body = { userId, userProfile: facts, predictionDays: DAYS_AHEAD, locale: lang };
    await requireSuccess(
      periodTrackerApiClient.post('/periodTrackerPredictPeriod/onboarding', body, { about, findResult }),
    );
    await changeProfile(userId, { ...facts, hasCompletedOnboarding: true }, about);
    await refreshEntries();
  };
};
