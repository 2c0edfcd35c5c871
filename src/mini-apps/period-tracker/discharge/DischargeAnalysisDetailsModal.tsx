import type { PeriodEntry } from '../api/endpoints';

type Props = {
  visible: boolean;
  /** Stays while the window slides away. */
  entry: PeriodEntry | undefined;
  onDelete: (entryId: string) => Promise<unknown>;
  onChatWithGynecologist: () => void;
  onClose: () => void;
};

export const DischargeAnalysisDetailsModal = (_: Props) => null;
