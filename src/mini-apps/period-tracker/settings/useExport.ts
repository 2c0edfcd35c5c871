import { useI18n } from '@/base/texts/useI18n';
import { writeDay } from '@/base/time/days';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useOwner } from '@/health/settings/useOwner';
import { saveToDownloads } from '@/platform/downloads/saveToDownloads';
import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { captureSettings } from './captureSettings';

/** Puts all that was logged where the phone keeps downloads, as a table. */
export const useExport = (userId: string) => {
  const { i18n, t } = useI18n('period_tracker');
  const { isHere, checkIsHere, tell } = useOwner(userId);
  const { run, isBusy } = useOneAtATime();

  const handleExportData = () =>
    run(async () => {
      if (!checkIsHere()) return;
      captureSettings('export_my_data_button_click');
      try {
        const answer = await periodTrackerApiClient.get('/periodTrackerCrud/export-csv', { queries: { userId } });
        if (answer?.success !== true || typeof answer.csv !== 'string') throw new ExpectedError('No table came');
        // Whoever uses the phone now would find it in the folder.
        if (!isHere()) return;
        const filename = await saveToDownloads({
          name: `period-tracker-export-${writeDay(new Date())}.csv`,
          mimeType: 'text/csv',
          content: answer.csv,
        });
        tell(t('settings.export_success_title'), t('settings.export_success_message', { filename }), [
          { text: i18n.t('buttons.confirm') },
        ]);
        captureSettings('export_my_data_success');
      } catch (error) {
        reportError(error);
        tell(t('settings.export_failed_title'), t('settings.export_failed_message'));
      }
    });

  return { handleExportData, isExporting: isBusy };
};
