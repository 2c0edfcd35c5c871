import type { PeriodEntry } from '../api/endpoints';

type Props = {
  visible: boolean;
  /** Stays while the window slides away. */
  entry: PeriodEntry | undefined;
  userId: string;
  /** Both show their own failure, and then fail; afterwards the tracker closes the window. */
  onConfirm: (entryId: string, comments?: string) => Promise<unknown>;
  onDeny: (entryId: string, comments?: string) => Promise<unknown>;
  onClose: () => void;
};

export const PredictionDetailsModal = (_: Props) => null;
