import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { formatFailure } from '@/api/client/formatFailure';
import { reportError } from '@/platform/errorReports/reportError';

/** Lets a form say why it could not be sent. Gives back what it says: on a long page nobody sees it. */
export const showServerError = <Values extends FieldValues>(
  { setError }: Pick<UseFormReturn<Values>, 'setError'>,
  error: unknown,
) => {
  reportError(error);
  const message = formatFailure(error);
  if (message) setError('root.server', { message });
  return message;
};
