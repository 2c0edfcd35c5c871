import { useState } from 'react';
import { writeDay } from '@/base/time/days';
import type { PeriodEntry, PeriodEntryType } from '../api/endpoints';

type Modals = {
  showAddLogModal: boolean;
  /** Where the add log starts. */
  selectedDate: string;
  showEntryDetailsModal: boolean;
  selectedEntry?: PeriodEntry;
  showPredictionDetailsModal: boolean;
  selectedPredictionEntry?: PeriodEntry;
  showSettingsModal: boolean;
  showDischargeAnalyzer: boolean;
  showCalendarModal: boolean;
  showDayDetailsModal: boolean;
  selectedDayDate: string;
  selectedDayEntries: PeriodEntry[];
  showDischargeDetailsModal: boolean;
  selectedDischargeEntry?: PeriodEntry;
};

const ALL_CLOSED: Modals = {
  showAddLogModal: false,
  selectedDate: '',
  showEntryDetailsModal: false,
  showPredictionDetailsModal: false,
  showSettingsModal: false,
  showDischargeAnalyzer: false,
  showCalendarModal: false,
  showDayDetailsModal: false,
  selectedDayDate: '',
  selectedDayEntries: [],
  showDischargeDetailsModal: false,
};

type Actions = {
  onPredictionPress?: () => void;
  onEntryPress?: (type: PeriodEntryType) => void;
};

/**
 * Which of the tracker's windows are open, and what each is about. That stays when one closes: it still shows it while
 * it slides away.
 */
export const usePeriodTrackerModals = ({ onPredictionPress, onEntryPress }: Actions = {}) => {
  const [modals, setModals] = useState(ALL_CLOSED);
  const change = (part: Partial<Modals>) => setModals((before) => ({ ...before, ...part }));

  /** Without a day on the one that the open window has, else today: the tracker may have been open for days. */
  const openAddLogModal = (date?: string) =>
    setModals((before) => ({
      ...before,
      showAddLogModal: true,
      selectedDate: date || (before.showAddLogModal && before.selectedDate) || writeDay(new Date()),
    }));

  const openEntryDetailsModal = (entry: PeriodEntry) => change({ showEntryDetailsModal: true, selectedEntry: entry });
  const openPredictionDetailsModal = (entry: PeriodEntry) =>
    change({ showPredictionDetailsModal: true, selectedPredictionEntry: entry });
  const openDischargeDetailsModal = (entry: PeriodEntry) =>
    change({ showDischargeDetailsModal: true, selectedDischargeEntry: entry });
  const closeDayDetailsModal = () => change({ showDayDetailsModal: false });

  /** Those about this entry, and not about another that was opened since. */
  const closeWindowsOf = (entryId: string) =>
    setModals((before) => ({
      ...before,
      showEntryDetailsModal: before.showEntryDetailsModal && before.selectedEntry?.id !== entryId,
      showPredictionDetailsModal: before.showPredictionDetailsModal && before.selectedPredictionEntry?.id !== entryId,
      showDischargeDetailsModal: before.showDischargeDetailsModal && before.selectedDischargeEntry?.id !== entryId,
    }));

  const handleEntryPress = (entry: PeriodEntry) => {
    closeDayDetailsModal();
    if (entry.isPrediction) {
      onPredictionPress?.();
      return openPredictionDetailsModal(entry);
    }
    onEntryPress?.(entry.type);
    if (entry.type === 'discharge_analysis') openDischargeDetailsModal(entry);
    else openEntryDetailsModal(entry);
  };

  return {
    ...modals,
    openAddLogModal,
    closeAddLogModal: () => change({ showAddLogModal: false }),
    openEntryDetailsModal,
    closeEntryDetailsModal: () => change({ showEntryDetailsModal: false }),
    openPredictionDetailsModal,
    closePredictionDetailsModal: () => change({ showPredictionDetailsModal: false }),
    openSettingsModal: () => change({ showSettingsModal: true }),
    closeSettingsModal: () => change({ showSettingsModal: false }),
    openDischargeAnalyzer: () => change({ showDischargeAnalyzer: true }),
    closeDischargeAnalyzer: () => change({ showDischargeAnalyzer: false }),
    openCalendarModal: () => change({ showCalendarModal: true }),
    closeCalendarModal: () => change({ showCalendarModal: false }),
    openDayDetailsModal: (selectedDayDate: string, selectedDayEntries: PeriodEntry[]) =>
      change({ showDayDetailsModal: true, selectedDayDate, selectedDayEntries }),
    closeDayDetailsModal,
    openDischargeDetailsModal,
    closeDischargeDetailsModal: () => change({ showDischargeDetailsModal: false }),
    closeWindowsOf,
    handleEntryPress,
  };
};

export type PeriodTrackerModals = ReturnType<typeof usePeriodTrackerModals>;
