import { isAnswerLost, type WriteRecovery } from '@/api/client/writeOnce';
import { UNKNOWN } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { confirmDelete } from '@/mini-app-shared/confirmDelete';
import { DeleteAllButton } from '@/mini-app-shared/settings/DeleteAllButton';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { fetchPeriodEntries } from '../state/fetchPeriodEntries';
import { trackPeriodSettings } from './trackPeriodSettings';

type Props = {
  userId: string;
  /** Called when the service has deleted all data. */
  onDeleted: () => void;
  /** Called when the user has closed the message about that. */
  onRead: () => void;
};

/** Deletes all of the user's data. They have to confirm this twice, as it can't be undone. */
export const DeletePeriodData = ({ userId, onDeleted, onRead }: Props) => {
  const { i18n, t } = useI18n('period_tracker');

  const send = (recovery: WriteRecovery<{ success: boolean }> | { findResult?: undefined } = {}) =>
    periodTrackerApiClient.delete('/periodTrackerCrud/users/entries-and-chat', undefined, {
      queries: { userId },
      ...recovery,
    });
  const findResult = async () => ((await fetchPeriodEntries(userId)).length === 0 ? { success: true } : undefined);

  const deleteAllUserData = async () => {
    const answer = await send().catch(async (error) => {
      if (!isAnswerLost(error)) throw error;
      // The answer to the repeated request only counts what the first one has left, so its numbers aren't shown.
      return { ...(await send({ findResult, about: i18n.t('tool_settings.delete_all') })), deletionSummary: undefined };
    });
    if (answer?.success === false) throw new ExpectedError('Delete operation failed');
    trackPeriodSettings('delete_all_my_data_data_deleted');
    onDeleted();
    const summary = answer?.deletionSummary;
    return {
      title: t('settings.data_deleted_successfully_title'),
      message: t('settings.data_deleted_successfully_message', {
        entriesDeleted: String(summary?.entriesDeleted ?? UNKNOWN),
        dischargeAnalysesDeleted: String(summary?.dischargeAnalysesDeleted ?? UNKNOWN),
      }),
      button: { text: i18n.t('buttons.confirm'), onPress: onRead },
    };
  };

  const askAgain = (goOn: () => void) =>
    confirmDelete(t('settings.are_you_sure'), t('settings.are_you_sure_message'), goOn, t('settings.yes_delete_all'));

  const ask = (goOn: () => void) => {
    trackPeriodSettings('delete_all_my_data_button_click');
    confirmDelete(t('settings.delete_all_data_title'), t('settings.delete_all_data_message'), () => askAgain(goOn));
  };

  const failureOf = (error: unknown) => {
    const errorMessage = error instanceof Error ? error.message : 'Unknown error occurred';
    return {
      title: t('settings.delete_failed_title'),
      message: t('settings.delete_failed_message', { errorMessage }),
    };
  };

  return <DeleteAllButton userId={userId} ask={ask} deleteAll={deleteAllUserData} failureOf={failureOf} />;
};
