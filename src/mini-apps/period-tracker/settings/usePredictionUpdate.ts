import { PERIOD_TRACKER_BATCH_KEY } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { accepted } from '@/health/accepted';
import { useOwner } from '@/health/settings/useOwner';
import { reportError } from '@/platform/errorReports/reportError';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { captureSettings } from './captureSettings';
import { updateOutcome } from './updateOutcome';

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
  const answer = await accepted(periodTrackerApiClient.get('/periodTrackerBatchPredictions/', { queries }));
  return updateOutcome(answer?.results);
};

/** Has the predictions worked out now; the service does it by itself a few times a day. */
export const usePredictionUpdate = (userId: string, refresh: () => void) => {
  const { i18n } = useI18n();
  const { checkIsHere, tell } = useOwner(userId);
  const { run, isBusy } = useOneAtATime();

  const forcePredictionUpdate = () =>
    run(async () => {
      captureSettings('force_prediction_update_button_click');
      if (!checkIsHere()) return;
      const outcome = await updatePredictions(userId).catch(reportError);
      if (!outcome) return tell(i18n.t('texts.oops'), 'Failed to update predictions. Please try again.');
      const { title, message } = WORDS[outcome];
      const onPress = outcome === 'more_data_needed' ? undefined : refresh;
      tell(i18n.t(title), i18n.t(message), [{ text: i18n.t('buttons.confirm'), onPress }]);
    });

  return { forcePredictionUpdate, isUpdating: isBusy };
};
