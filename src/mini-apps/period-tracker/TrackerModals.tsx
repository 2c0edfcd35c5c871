import { CalendarModal } from './calendar/CalendarModal';
import { DayDetailsModal } from './day/DayDetailsModal';
import { DischargeAnalysisDetailsModal } from './discharge/DischargeAnalysisDetailsModal';
import { VaginalDischargeAnalyzer } from './discharge/VaginalDischargeAnalyzer';
import { EntryDetailsModal } from './entry/EntryDetailsModal';
import { AddLogModal } from './log/AddLogModal';
import { PredictionDetailsModal } from './prediction/PredictionDetailsModal';
import { PeriodTrackerSettings } from './settings/PeriodTrackerSettings';
import { PredictionModal } from './setup/PredictionModal';
import { useSaveCycle } from './setup/useSaveCycle';
import type { usePeriodEntryOperations } from './state/usePeriodEntryOperations';
import type { PeriodTracker } from './state/usePeriodTracker';
import type { PeriodTrackerModals } from './state/usePeriodTrackerModals';

type Props = {
  tracker: PeriodTracker;
  modals: PeriodTrackerModals;
  operations: ReturnType<typeof usePeriodEntryOperations>;
  askAssistant: () => void;
  closeShareSheet: () => void;
};

/** The day's window has to be gone before the next one comes. */
const DAY_LEAVES = 200;

/** The tracker's nine windows, each shown by its flag. */
export const TrackerModals = ({ tracker, modals, operations, askAssistant, closeShareSheet }: Props) => {
  const { userId, entries, refreshEntries, forgetEntries, showPredictionModal, setShowPredictionModal } = tracker;
  const saveCycle = useSaveCycle(tracker);

  const leaving = (close: () => void) => () => {
    close();
    closeShareSheet();
  };

  const openSetup = () => {
    modals.closeSettingsModal();
    setShowPredictionModal(true);
  };

  const logOnShownDay = () => {
    modals.closeDayDetailsModal();
    setTimeout(() => modals.openAddLogModal(modals.selectedDayDate), DAY_LEAVES);
  };

  return (
    <>
      <AddLogModal
        visible={modals.showAddLogModal}
        defaultDate={modals.selectedDate}
        userId={userId}
        onSave={operations.handleCreateEntry}
        onClose={leaving(modals.closeAddLogModal)}
      />
      <EntryDetailsModal
        visible={modals.showEntryDetailsModal}
        entry={modals.selectedEntry}
        userId={userId}
        onSave={operations.handleUpdateEntry}
        onDelete={operations.handleDeleteEntry}
        onClose={leaving(modals.closeEntryDetailsModal)}
      />
      <PredictionDetailsModal
        visible={modals.showPredictionDetailsModal}
        entry={modals.selectedPredictionEntry}
        userId={userId}
        onConfirm={operations.handleConfirmPrediction}
        onDeny={operations.handleDenyPrediction}
        onClose={leaving(modals.closePredictionDetailsModal)}
      />
      <PeriodTrackerSettings
        visible={modals.showSettingsModal}
        userId={userId}
        onDataReset={refreshEntries}
        onDataDeleted={forgetEntries}
        onOpenOnboarding={openSetup}
        onClose={leaving(modals.closeSettingsModal)}
      />
      <PredictionModal
        visible={showPredictionModal}
        onSave={saveCycle}
        onClose={leaving(() => setShowPredictionModal(false))}
      />
      <VaginalDischargeAnalyzer
        visible={modals.showDischargeAnalyzer}
        userId={userId}
        onRefreshEntries={refreshEntries}
        onChatWithGynecologist={askAssistant}
        onClose={leaving(modals.closeDischargeAnalyzer)}
      />
      <CalendarModal
        visible={modals.showCalendarModal}
        entries={entries}
        onDayDetailsPress={modals.openDayDetailsModal}
        onAddLogPress={modals.openAddLogModal}
        onClose={leaving(modals.closeCalendarModal)}
      />
      <DayDetailsModal
        visible={modals.showDayDetailsModal}
        date={modals.selectedDayDate}
        entries={modals.selectedDayEntries}
        onEntryPress={modals.handleEntryPress}
        onAddLogPress={logOnShownDay}
        onChatWithAI={askAssistant}
        onClose={leaving(modals.closeDayDetailsModal)}
      />
      <DischargeAnalysisDetailsModal
        visible={modals.showDischargeDetailsModal}
        entry={modals.selectedDischargeEntry}
        onDelete={operations.handleDeleteEntry}
        onChatWithGynecologist={askAssistant}
        onClose={leaving(modals.closeDischargeDetailsModal)}
      />
    </>
  );
};
