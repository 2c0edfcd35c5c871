import type { PeriodEntry } from '../api/endpoints';

type Props = {
  visible: boolean;
  entries: PeriodEntry[];
  onDayDetailsPress: (day: string, entries: PeriodEntry[]) => void;
  /** Without a day: today. */
  onAddLogPress: (day: string) => void;
  onClose: () => void;
};

export const CalendarModal = (_: Props) => null;
