/*
 * Requests a new calculation of the predictions and tells the user how it ended. The results in
 * the answer are reduced by parseUpdateOutcome to one outcome, which selects the title and message
 * from WORDS. The screen is refreshed when the user confirms the alert, not when the answer
 * arrives.
 */
import { PERIOD_TRACKER_BATCH_KEY } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { useRecordOwnerGuard } from '@/mini-app-shared/settings/useRecordOwnerGuard';
import { reportError } from '@/platform/errorReports/reportError';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { parseUpdateOutcome } from './parseUpdateOutcome';
import { trackPeriodSettings } from './trackPeriodSettings';

/**
 * The keys are the outcomes that parseUpdateOutcome can give, so a new outcome needs an entry
 * here. The outcomes updated and processed share a title and differ only in the message.
 */
const WORDS = {
  updated: {
    title: 'period_tracker.settings.predictions_updated_title',
    message: 'period_tracker.settings.predictions_updated_message',
  },
  processed: {
    title: 'period_tracker.settings.predictions_updated_title',
    message: 'period_tracker.settings.predictions_processed_message',
  },
  more_data_needed: {
    title: 'period_tracker.settings.more_data_needed_title',
    message: 'period_tracker.settings.more_data_needed_message',
  },
} as const;

const updatePredictions = async (userId: string) => {
  const queries = { key: PERIOD_TRACKER_BATCH_KEY, userId };
  const answer = await requireSuccess(periodTrackerApiClient.get('/periodTrackerBatchPredictions/', { queries }));
  return parseUpdateOutcome(answer?.results);
};

/** Makes the service update the predictions now. Otherwise it does so a few times a day. */
export const usePredictionUpdate = (userId: string, refresh: () => void) => {
  const { i18n } = useI18n();
  const { ensureIsCurrentUser, showAlertInFront } = useRecordOwnerGuard(userId);
  const { run, isBusy } = useOneAtATime();

  const forcePredictionUpdate = () =>
    run(async () => {
      trackPeriodSettings('force_prediction_update_button_click');
      if (!ensureIsCurrentUser()) return;
      // After a failure the outcome is whatever reportError returns. The next line relies on that
      // being empty, and so treats a failed request and an absent outcome alike.
      const outcome = await updatePredictions(userId).catch(reportError);
      if (!outcome) return showAlertInFront(i18n.t('texts.oops'), 'Failed to update predictions. Please try again.');
      const { title, message } = WORDS[outcome];
      // With more_data_needed there are no new predictions to load, so the button only closes the
      // alert.
      const onPress = outcome === 'more_data_needed' ? undefined : refresh;
      showAlertInFront(i18n.t(title), i18n.t(message), [{ text: i18n.t('buttons.confirm'), onPress }]);
    });

  return { forcePredictionUpdate, isUpdating: isBusy };
};
