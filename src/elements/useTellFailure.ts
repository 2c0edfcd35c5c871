import { isTold } from '@/api/client/writeOnce';
import { useVisit } from '@/elements/visit/Place';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';

/** Tells people where they were that something failed, unless they know already. */
export const useTellFailure = () => {
  const visit = useVisit();
  return (error: unknown, title: string, text: string) => {
    reportError(error);
    if (!isTold(error)) visit.goOn(() => showAlert(title, text));
  };
};
