import type { NewEntry } from '../state/usePeriodTracker';

type Props = {
  visible: boolean;
  /** The day on which the form starts, "2026-03-09". */
  defaultDate: string;
  userId: string;
  /** Fails when nothing was saved; afterwards the tracker closes the window. */
  onSave: (entry: NewEntry) => Promise<unknown>;
  onClose: () => void;
};

export const AddLogModal = (_: Props) => null;
