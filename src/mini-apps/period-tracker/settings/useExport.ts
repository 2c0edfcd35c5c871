/*
 * Fetches the user's entries as CSV text and saves them as a file in the phone's downloads. The
 * request and the saving both happen inside run, so isExporting covers them together. The user is
 * checked before the request and again before the file is written, and a failure in either step
 * leads to the same alert.
 */
import { requireValue } from '@/api/client/writeOnce';
import { useI18n } from '@/base/texts/useI18n';
import { toIsoDay } from '@/base/time/days';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { useRecordOwnerGuard } from '@/mini-app-shared/settings/useRecordOwnerGuard';
import { saveToDownloads } from '@/platform/downloads/saveToDownloads';
import { reportError } from '@/platform/errorReports/reportError';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { trackPeriodSettings } from './trackPeriodSettings';

const fetchTable = async (userId: string) => {
  const request = periodTrackerApiClient.get('/periodTrackerCrud/export-csv', { queries: { userId } });
  // A missing answer becomes undefined here, so requireValue gets the same input whether the
  // answer or only its table is missing.
  return requireValue((await requireSuccess(request))?.csv);
};

/** Saves all entries as a table in the phone's downloads. */
export const useExport = (userId: string) => {
  const { i18n, t } = useI18n('period_tracker');
  const { isCurrentUser, ensureIsCurrentUser, showAlertInFront } = useRecordOwnerGuard(userId);
  const { run, isBusy } = useOneAtATime();

  const handleExportData = () =>
    run(async () => {
      if (!ensureIsCurrentUser()) return;
      trackPeriodSettings('export_my_data_button_click');
      try {
        const content = await fetchTable(userId);
        // If another user has signed in meanwhile, they would find the file in the downloads.
        if (!isCurrentUser()) return;
        // On 9 March 2026 the name asked for is period-tracker-export-2026-03-09.csv. The alert
        // shows the name that saveToDownloads returns, not this one.
        const filename = await saveToDownloads({
          name: `period-tracker-export-${toIsoDay(new Date())}.csv`,
          mimeType: 'text/csv',
          content,
        });
        showAlertInFront(t('settings.export_success_title'), t('settings.export_success_message', { filename }), [
          { text: i18n.t('buttons.confirm') },
        ]);
        trackPeriodSettings('export_my_data_success');
      } catch (error) {
        reportError(error);
        showAlertInFront(t('settings.export_failed_title'), t('settings.export_failed_message'));
      }
    });

  return { handleExportData, isExporting: isBusy };
};
