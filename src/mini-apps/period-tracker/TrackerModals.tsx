import { useTellFailure } from '@/elements/useTellFailure';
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
  const { open, leave, shown } = modals;
  const saveCycle = useSaveCycle(tracker);
  const tellFailure = useTellFailure();

  /** Not awaited, as the entry's window closes at once. After a failure an alert is shown. */
  const deleteEntry = (entryId: string) => {
    tracker.deleteEntry(entryId).catch(tellFailure);
  };
  const logOn = (defaultDate: string) => open('addLog', { defaultDate });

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
        onOpenOnboarding={() => leave('settings', () => open('prediction', {}))}
      />
      <PredictionModal {...shown('prediction')} onSave={saveCycle} />
      <VaginalDischargeAnalyzer
        {...shown('dischargeAnalyzer')}
        userId={userId}
        onRefreshEntries={refreshEntries}
        onChatWithGynecologist={() => leave('dischargeAnalyzer', askAssistant)}
      />
      <CalendarModal
        {...shown('calendar')}
        entries={entries}
        onDayDetailsPress={(date, ofDay) => leave('calendar', () => open('dayDetails', { date, entries: ofDay }))}
        onAddLogPress={(date) => leave('calendar', () => logOn(date))}
      />
      <DayDetailsModal
        {...shown('dayDetails')}
        onEntryPress={(entry) => leave('dayDetails', () => onEntryPress(entry))}
        onAddLogPress={(date) => leave('dayDetails', () => logOn(date))}
        onChatWithAI={() => leave('dayDetails', askAssistant)}
      />
      <DischargeAnalysisDetailsModal
        {...shown('dischargeDetails')}
        onDelete={deleteEntry}
        onChatWithGynecologist={() => leave('dischargeDetails', askAssistant)}
      />
    </>
  );
};
