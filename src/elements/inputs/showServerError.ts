import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { getErrorDescription } from '@/api/client/getErrorDescription';
import { isEndpointError } from '@/api/client/isEndpointError';
import { i18n } from '@/app/texts/i18n';
import '../texts';

type Alias = Parameters<typeof isEndpointError>[1];

/**
 * Lets a form say that its work failed: in the server's words when it refused one of the requests, else, after a lost
 * connection for one, in the app's own.
 */
export const showServerError = <Values extends FieldValues>(
  { setError }: Pick<UseFormReturn<Values>, 'setError'>,
  error: unknown,
  ...requests: Alias[]
) => {
  const isRefused = requests.some((alias) => isEndpointError(error, alias));
  const message = (isRefused && getErrorDescription(error)) || i18n.t('texts.error_please_try_again');
  setError('root.server', { message });
};
