import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { failureWords } from '@/api/client/failureWords';
import { reportError } from '@/platform/errorReports/reportError';

/** Lets a form say why it could not be sent. Gives back what it says: on a long page nobody sees it. */
export const showServerError = <Values extends FieldValues>(
  { setError }: Pick<UseFormReturn<Values>, 'setError'>,
  error: unknown,
) => {
  reportError(error);
  const message = failureWords(error);
  if (message) setError('root.server', { message });
  return message;
};
