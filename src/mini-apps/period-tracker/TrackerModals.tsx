import { useShowError } from '@/elements/useShowError';
import type { PeriodEntry } from './api/endpoints';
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
import { currentPrediction } from './state/entryList';
import type { PeriodTracker } from './state/usePeriodTracker';
import type { PeriodTrackerModals } from './state/usePeriodTrackerModals';

type Props = {
  tracker: PeriodTracker;
  modals: PeriodTrackerModals;
  onEntryPress: (entry: PeriodEntry) => void;
  askAssistant: () => void;
};

/** All windows of the tracker, and the ways from one to another. */
export const TrackerModals = ({ tracker, modals, onEntryPress, askAssistant }: Props) => {
  const { userId, entries = [], refreshEntries, updateEntry } = tracker;
  const { open, closeThen, shown } = modals;
  const saveCycle = useSaveCycle(tracker);
  const showError = useShowError();

  /** Not awaited, as the entry's window closes at once. After a failure an alert is shown. */
  const deleteEntry = (entryId: string) => {
    tracker.deleteEntry(entryId).catch(showError);
  };
  const openAddLog = (defaultDate: string) => open('addLog', { defaultDate });

  return (
    <>
      <AddLogModal {...shown('addLog')} userId={userId} onSave={tracker.createEntry} />
      <EntryDetailsModal {...shown('entryDetails')} userId={userId} onSave={updateEntry} onDelete={deleteEntry} />
      <PredictionDetailsModal
        {...shown('predictionDetails')}
        userId={userId}
        onConfirm={(entry, comments) =>
          updateEntry(currentPrediction(entries, entry).id, { status: 'confirmed', ...(comments && { comments }) })
        }
        onDeny={(entry) => tracker.deleteEntry(currentPrediction(entries, entry).id)}
      />
      <PeriodTrackerSettings
        {...shown('settings')}
        userId={userId}
        onDataReset={refreshEntries}
        onDataDeleted={tracker.clearEntries}
        onOpenOnboarding={() => closeThen('settings', () => open('cycleSetup', {}))}
      />
      <PredictionModal {...shown('cycleSetup')} onSave={saveCycle} />
      <VaginalDischargeAnalyzer
        {...shown('dischargeAnalyzer')}
        userId={userId}
        onRefreshEntries={refreshEntries}
        onChatWithGynecologist={() => closeThen('dischargeAnalyzer', askAssistant)}
      />
      <CalendarModal
        {...shown('calendar')}
        entries={entries}
        onDayDetailsPress={(date, ofDay) => closeThen('calendar', () => open('dayDetails', { date, entries: ofDay }))}
        onAddLogPress={(date) => closeThen('calendar', () => openAddLog(date))}
      />
      <DayDetailsModal
        {...shown('dayDetails')}
        onEntryPress={(entry) => closeThen('dayDetails', () => onEntryPress(entry))}
        onAddLogPress={(date) => closeThen('dayDetails', () => openAddLog(date))}
        onChatWithAI={() => closeThen('dayDetails', askAssistant)}
      />
      <DischargeAnalysisDetailsModal
        {...shown('dischargeDetails')}
        onDelete={deleteEntry}
        onChatWithGynecologist={() => closeThen('dischargeDetails', askAssistant)}
      />
    </>
  );
};
