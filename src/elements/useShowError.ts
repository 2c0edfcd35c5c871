import { formatFailure } from '@/api/client/formatFailure';
import { i18n } from '@/base/texts/i18n';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { useVisit } from './visit/VisitProvider';

/** Returns a function that shows an error to the user, once their page is in front, unless they know of it already. */
export const useShowError = () => {
  const visit = useVisit();
  return (error: unknown, title = i18n.t('texts.error'), text?: string) => {
    reportError(error);
    const message = formatFailure(error);
    if (message) visit.runWhenInFront(() => showAlert(title, text ?? message));
  };
};
