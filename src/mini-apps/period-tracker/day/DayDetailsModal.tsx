import type { PeriodEntry } from '../api/endpoints';

type Props = {
  visible: boolean;
  /** Both stay while the window slides away. */
  date: string;
  entries: PeriodEntry[];
  onEntryPress: (entry: PeriodEntry) => void;
  onAddLogPress: () => void;
  onChatWithAI: () => void;
  onClose: () => void;
};

export const DayDetailsModal = (_: Props) => null;
