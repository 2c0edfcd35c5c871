import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { formatFailure } from '@/api/client/formatFailure';
import { reportError } from '@/platform/errorReports/reportError';

/** Shows in the form why it couldn't be sent. Returns that message too, as on a long page it may be out of sight. */
export const showServerError = <Values extends FieldValues>(
  { setError }: Pick<UseFormReturn<Values>, 'setError'>,
  error: unknown,
) => {
  reportError(error);
  const message = formatFailure(error);
  if (message) setError('root.server', { message });
  return message;
};
