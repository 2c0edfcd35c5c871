/*
 * Deletes a user's period tracking data after two confirmations in a row. The first alert opens
 * the second, and only the second one's destructive button starts the request, through run, so
 * isDeleting covers the request and not the time spent reading the alerts. Once the service
 * confirms, forgetFiles runs, then onDeleted, then the summary is shown; onRead waits for the
 * press on its button. A failed request ends in an alert that contains the error's message.
 */
import { useI18n } from '@/base/texts/useI18n';
import { UNKNOWN } from '@/base/written';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { showAlert } from '@/platform/alerts/showAlert';
import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import { forgetFiles } from '@/platform/files/forgetFiles';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { captureSettings } from './captureSettings';
import { useOwner } from './useOwner';

type Steps = {
  /** The service has nothing left. */
  onDeleted: () => void;
  /** The person has read that. */
  onRead: () => void;
};

/** Asks twice, as nothing comes back. */
export const useDeleteAll = (userId: string, { onDeleted, onRead }: Steps) => {
  const { i18n } = useI18n();
  const { checkIsHere, tell } = useOwner(userId);
  const { run, isBusy } = useOneAtATime();

  const deleteAllUserData = async () => {
    // The alerts may have stood open for a while, so this is checked at the moment of deletion,
    // before anything is sent.
    if (!checkIsHere()) return;
    try {
      const answer = await periodTrackerApiClient.delete('/periodTrackerCrud/users/entries-and-chat', undefined, {
        queries: { userId },
      });
      // A missing answer counts as a failure too. This message ends up in the alert below.
      if (answer?.success !== true) throw new ExpectedError('Delete operation failed');
      // This has its own catch because the service has already deleted the data: a failure here
      // must not lead to the alert that says the deletion failed.
      await forgetFiles().catch(reportError);
      captureSettings('delete_all_my_data_data_deleted');
      onDeleted();
      // The summary and its counts may be missing. A count of 0 is shown as 0, since ?? replaces
      // only null and undefined; a missing count is shown as UNKNOWN.
      const summary = answer.deletionSummary;
      tell(
        i18n.t('period_tracker.settings.data_deleted_successfully_title'),
        i18n.t('period_tracker.settings.data_deleted_successfully_message', {
          entriesDeleted: String(summary?.entriesDeleted ?? UNKNOWN),
          dischargeAnalysesDeleted: String(summary?.dischargeAnalysesDeleted ?? UNKNOWN),
        }),
        [{ text: i18n.t('buttons.confirm'), onPress: onRead }],
      );
    } catch (error) {
      reportError(error);
      const errorMessage = error instanceof Error ? error.message : 'Unknown error occurred';
      tell(
        i18n.t('period_tracker.settings.delete_failed_title'),
        i18n.t('period_tracker.settings.delete_failed_message', { errorMessage }),
      );
    }
  };

  const askAgain = () =>
    showAlert(i18n.t('period_tracker.settings.are_you_sure'), i18n.t('period_tracker.settings.are_you_sure_message'), [
      { text: i18n.t('buttons.cancel'), style: 'cancel' },
      {
        text: i18n.t('period_tracker.settings.yes_delete_all'),
        style: 'destructive',
        onPress: () => run(deleteAllUserData),
      },
    ]);

  const handleDeleteAllData = () => {
    captureSettings('delete_all_my_data_button_click');
    showAlert(
      i18n.t('period_tracker.settings.delete_all_data_title'),
      i18n.t('period_tracker.settings.delete_all_data_message'),
      [
        { text: i18n.t('buttons.cancel'), style: 'cancel' },
        { text: i18n.t('buttons.delete'), style: 'destructive', onPress: askAgain },
      ],
    );
  };

  return { handleDeleteAllData, isDeleting: isBusy };
};
