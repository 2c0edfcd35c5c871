import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useTellFailure } from '@/elements/useTellFailure';
import { useBlockClosing } from '@/elements/visit/VisitProvider';

/**
 * Saves the user's input in a window. The window can't be closed meanwhile. If saving fails, an alert says so, and the input is
 * kept.
 */
export const useSave = (failure: string) => {
  const { i18n } = useI18n();
  const { run, isBusy } = useOneAtATime();
  const tellFailure = useTellFailure();
  useBlockClosing(isBusy);
  const save = (send: () => Promise<unknown>) =>
    run(async () => {
      try {
        await send();
      } catch (error) {
        tellFailure(error, i18n.t('texts.oops'), failure);
      }
    });
  return { save, isSaving: isBusy };
};
