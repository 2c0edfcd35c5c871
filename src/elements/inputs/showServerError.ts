import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { getErrorDescription } from '@/api/client/getErrorDescription';
import { isEndpointError } from '@/api/client/isEndpointError';
import { isLost, isTold } from '@/api/client/writeOnce';
import { i18n } from '@/base/texts/i18n';
import { reportError } from '@/platform/errorReports/reportError';

type Alias = Parameters<typeof isEndpointError>[1];

/**
 * Lets a form say why the server refused one of its requests, or that no answer came. After any other failure it stays as
 * it is, and a mistake of the app's own is reported. Gives back what it says: on a long page nobody sees it.
 */
export const showServerError = <Values extends FieldValues>(
  { setError }: Pick<UseFormReturn<Values>, 'setError'>,
  error: unknown,
  ...requests: Alias[]
) => {
  reportError(error);
  const isRefused = requests.some((alias) => isEndpointError(error, alias));
  if (!isRefused && (!isLost(error) || isTold(error))) return undefined;
  const message = isRefused ? getErrorDescription(error) : i18n.t('texts.no_answer');
  setError('root.server', { message });
  return message;
};
