import { useI18n } from '@/base/texts/useI18n';
import { useVisit } from '@/elements/visit/VisitProvider';
import { showAlert } from '@/platform/alerts/showAlert';
import { getHealthUser } from '../healthUser';

/**
 * Protects the records of one user. After a question or a request somebody else may be signed in: then nothing must be done in
 * the first user's name, and `showAlertInFront` waits until they are back.
 */
export const useRecordOwnerGuard = (userId: string) => {
  const { i18n } = useI18n();
  const visit = useVisit();
  const isCurrentUser = () => getHealthUser() === userId;
  return {
    isCurrentUser,
    /** Like `isCurrentUser`, but shows an alert if the user has changed. */
    ensureIsCurrentUser: () => {
      if (isCurrentUser()) return true;
      showAlert(i18n.t('texts.oops'), i18n.t('tool_settings.no_user_id'));
      return false;
    },
    showAlertInFront: (...alert: Parameters<typeof showAlert>) => visit.runWhenInFront(() => showAlert(...alert)),
  };
};
