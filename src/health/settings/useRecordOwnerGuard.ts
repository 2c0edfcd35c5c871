import { useI18n } from '@/base/texts/useI18n';
import { useVisit } from '@/elements/visit/VisitProvider';
import { showAlert } from '@/platform/alerts/showAlert';
import { getHealthUser } from '../healthUser';

/**
 * The records belong to one person. Once a question is answered, or a request has ended, somebody else may hold the phone
 * or have signed in: nothing is done in the first one's name then. What is to be told waits for them.
 */
export const useRecordOwnerGuard = (userId: string) => {
  const { i18n } = useI18n();
  const visit = useVisit();
  const isHere = () => getHealthUser() === userId;
  return {
    isHere,
    /** Says so when they aren't. */
    ensureIsHere: () => {
      if (isHere()) return true;
      showAlert(i18n.t('texts.oops'), i18n.t('tool_settings.no_user_id'));
      return false;
    },
    tell: (...alert: Parameters<typeof showAlert>) => visit.runWhenInFront(() => showAlert(...alert)),
  };
};
