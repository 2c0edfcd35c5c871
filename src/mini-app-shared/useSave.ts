import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useShowError } from '@/elements/useShowError';
import { useBlockClosing } from '@/elements/visit/VisitProvider';

/**
 * Saves the user's input in a window. The window can't be closed meanwhile. If saving fails, an alert says so, and the input is
 * kept.
 */
export const useSave = (failure: string) => {
  const { i18n } = useI18n();
  const { run, isBusy } = useOneAtATime();
  const showError = useShowError();
  useBlockClosing(isBusy);
  const save = (send: () => Promise<unknown>) =>
    run(async () => {
      try {
        await send();
      } catch (error) {
        showError(error, i18n.t('texts.oops'), failure);
      }
    });
  return { save, isSaving: isBusy };
};
