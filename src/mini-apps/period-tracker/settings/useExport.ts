import { requireValue } from '@/api/client/writeOnce';
import { useI18n } from '@/base/texts/useI18n';
import { toIsoDay } from '@/base/time/days';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { requireSuccess } from '@/health/requireSuccess';
import { useRecordOwnerGuard } from '@/health/settings/useRecordOwnerGuard';
import { saveToDownloads } from '@/platform/downloads/saveToDownloads';
import { reportError } from '@/platform/errorReports/reportError';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { trackPeriodSettings } from './trackPeriodSettings';

const fetchTable = async (userId: string) => {
  const asked = periodTrackerApiClient.get('/periodTrackerCrud/export-csv', { queries: { userId } });
  return requireValue((await requireSuccess(asked))?.csv);
};

/** Puts all that was logged where the phone keeps downloads, as a table. */
export const useExport = (userId: string) => {
  const { i18n, t } = useI18n('period_tracker');
  const { isHere, ensureIsHere, tell } = useRecordOwnerGuard(userId);
  const { run, isBusy } = useOneAtATime();

  const handleExportData = () =>
    run(async () => {
      if (!ensureIsHere()) return;
      trackPeriodSettings('export_my_data_button_click');
      try {
        const content = await fetchTable(userId);
        // Whoever uses the phone now would find it in the folder.
        if (!isHere()) return;
        const filename = await saveToDownloads({
          name: `period-tracker-export-${toIsoDay(new Date())}.csv`,
          mimeType: 'text/csv',
          content,
        });
        tell(t('settings.export_success_title'), t('settings.export_success_message', { filename }), [
          { text: i18n.t('buttons.confirm') },
        ]);
        trackPeriodSettings('export_my_data_success');
      } catch (error) {
        reportError(error);
        tell(t('settings.export_failed_title'), t('settings.export_failed_message'));
      }
    });

  return { handleExportData, isExporting: isBusy };
};
