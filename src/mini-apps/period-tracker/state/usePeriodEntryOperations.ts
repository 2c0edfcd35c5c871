import { useI18n } from '@/base/texts/useI18n';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import type { PeriodEntry } from '../api/endpoints';
import '../texts';
import type { EntryChanges, NewEntry, PeriodTracker } from './usePeriodTracker';

type Operations = Pick<
  PeriodTracker,
  'createEntry' | 'updateEntry' | 'deleteEntry' | 'confirmPrediction' | 'denyPrediction'
>;

type Successes = {
  onCreateSuccess?: () => void;
  onUpdateSuccess?: () => void;
  onDeleteSuccess?: () => void;
  onDeleteDischargeSuccess?: () => void;
  onConfirmPredictionSuccess?: () => void;
  onDenyPredictionSuccess?: () => void;
};

/** What the tracker's windows do with entries: each says afterwards that it is done, so that its window can go. */
export const usePeriodEntryOperations = (tracker: Operations, successes: Successes) => {
  const { i18n } = useI18n();

  const handleCreateEntry = async (entry: NewEntry) => {
    await tracker.createEntry(entry);
    successes.onCreateSuccess?.();
  };

  const handleUpdateEntry = async (entryId: string, changes: EntryChanges) => {
    await tracker.updateEntry(entryId, changes);
    successes.onUpdateSuccess?.();
  };

  /** What couldn't be deleted is still to be seen, which says it. */
  const deleteWith = (onSuccess?: () => void) => (entryId: string) =>
    tracker.deleteEntry(entryId).then(() => onSuccess?.(), reportError);
  const handleDeleteEntry = deleteWith(successes.onDeleteSuccess);

  const handleLongPressDelete = (entry: PeriodEntry) => {
    if (entry.isPrediction) return;
    showAlert(i18n.t('buttons.delete'), i18n.t('period_tracker.entry_details.delete_confirm_message'), [
      { text: i18n.t('buttons.cancel'), style: 'cancel' },
      { text: i18n.t('buttons.delete'), style: 'destructive', onPress: () => handleDeleteEntry(entry.id) },
    ]);
  };

  const answerWith =
    (answer: (entryId: string, comments?: string) => Promise<unknown>, onSuccess?: () => void) =>
    async (entryId: string, comments?: string) => {
      try {
        await answer(entryId, comments);
      } catch (error) {
        showAlert(i18n.t('texts.oops'), i18n.t('period_tracker.errors.generic'));
        throw error;
      }
      onSuccess?.();
    };

  return {
    handleCreateEntry,
    handleUpdateEntry,
    handleDeleteEntry,
    handleDeleteDischargeEntry: deleteWith(successes.onDeleteDischargeSuccess),
    handleLongPressDelete,
    handleConfirmPrediction: answerWith(tracker.confirmPrediction, successes.onConfirmPredictionSuccess),
    handleDenyPrediction: answerWith(tracker.denyPrediction, successes.onDenyPredictionSuccess),
  };
};
