import { isTold } from '@/api/client/writeOnce';
import { useI18n } from '@/base/texts/useI18n';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import type { PeriodEntry } from '../api/endpoints';
import { askToDelete } from '../askToDelete';
import type { EntryChanges, PeriodTracker } from './usePeriodTracker';

type Operations = Pick<
  PeriodTracker,
  'createEntry' | 'updateEntry' | 'deleteEntry' | 'confirmPrediction' | 'denyPrediction'
>;

/** What the tracker's windows do with entries. `onDone` hears of each that was changed or deleted: its window can go. */
export const usePeriodEntryOperations = (tracker: Operations, onDone: (entryId: string) => void) => {
  const { i18n } = useI18n();

  const handleUpdateEntry = async (entryId: string, changes: EntryChanges) => {
    await tracker.updateEntry(entryId, changes);
    onDone(entryId);
  };

  /** What couldn't be deleted is still to be seen, which says it. */
  const handleDeleteEntry = (entryId: string) => tracker.deleteEntry(entryId).then(() => onDone(entryId), reportError);

  const handleLongPressDelete = (entry: PeriodEntry) => {
    if (!entry.isPrediction) askToDelete(i18n, 'buttons.delete', () => handleDeleteEntry(entry.id));
  };

  const answerWith =
    (answer: (entryId: string, comments?: string) => Promise<unknown>) =>
    async (entryId: string, comments?: string) => {
      try {
        await answer(entryId, comments);
      } catch (error) {
        if (!isTold(error)) showAlert(i18n.t('texts.oops'), i18n.t('period_tracker.errors.generic'));
        throw error;
      }
      onDone(entryId);
    };

  return {
    handleCreateEntry: tracker.createEntry,
    handleUpdateEntry,
    handleDeleteEntry,
    handleLongPressDelete,
    handleConfirmPrediction: answerWith(tracker.confirmPrediction),
    handleDenyPrediction: answerWith(tracker.denyPrediction),
  };
};
