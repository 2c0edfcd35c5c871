import { isLost, type Lookup } from '@/api/client/writeOnce';
import { useI18n } from '@/base/texts/useI18n';
import { UNKNOWN } from '@/base/written';
import { askToDelete } from '@/health/askToDelete';
import { DeleteAllButton } from '@/health/settings/DeleteAllButton';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { readEntries } from '../state/readEntries';
import { captureSettings } from './captureSettings';

type Props = {
  userId: string;
  /** The service has nothing left. */
  onDeleted: () => void;
  /** The person has read that. */
  onRead: () => void;
};

/** Asks twice, as nothing comes back. */
export const DeleteAll = ({ userId, onDeleted, onRead }: Props) => {
  const { i18n, t } = useI18n('period_tracker');

  const send = (lookup: Lookup<{ success: boolean }> | { findDone?: undefined } = {}) =>
    periodTrackerApiClient.delete('/periodTrackerCrud/users/entries-and-chat', undefined, {
      queries: { userId },
      ...lookup,
    });
  const findDone = async () => ((await readEntries(userId)).length === 0 ? { success: true } : undefined);

  const deleteAllUserData = async () => {
    const answer = await send().catch(async (error) => {
      if (!isLost(error)) throw error;
      // It counts only what the lost one has left.
      return { ...(await send({ findDone, about: i18n.t('tool_settings.delete_all') })), deletionSummary: undefined };
    });
    if (answer?.success === false) throw new ExpectedError('Delete operation failed');
    captureSettings('delete_all_my_data_data_deleted');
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
    askToDelete(t('settings.are_you_sure'), t('settings.are_you_sure_message'), goOn, t('settings.yes_delete_all'));

  const ask = (goOn: () => void) => {
    captureSettings('delete_all_my_data_button_click');
    askToDelete(t('settings.delete_all_data_title'), t('settings.delete_all_data_message'), () => askAgain(goOn));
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
