import { isTold } from '@/api/client/writeOnce';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useHold, useVisit } from '@/elements/visit/Place';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';

/**
 * Saves what somebody wrote in a window, which can't be closed meanwhile. When that fails they are told so, unless they
 * know already, and what they wrote is still there.
 */
export const useSave = (failure: string) => {
  const { i18n } = useI18n();
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();
  useHold(isBusy);
  const save = (send: () => Promise<unknown>) =>
    run(async () => {
      try {
        await send();
      } catch (error) {
        reportError(error);
        if (!isTold(error)) visit.goOn(() => showAlert(i18n.t('texts.oops'), failure));
      }
    });
  return { save, isSaving: isBusy };
};
