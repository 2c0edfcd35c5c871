import type { PeriodEntry } from '../api/endpoints';
import type { EntryChanges } from '../state/usePeriodTracker';

type Props = {
  visible: boolean;
  /** Stays while the window slides away. */
  entry: PeriodEntry | undefined;
  userId: string;
  /** Fails when it wasn't saved; afterwards the tracker closes the window. */
  onSave: (entryId: string, changes: EntryChanges) => Promise<unknown>;
  onDelete: (entryId: string) => Promise<unknown>;
  onClose: () => void;
};

export const EntryDetailsModal = (_: Props) => null;
