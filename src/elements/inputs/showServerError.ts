import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { getErrorDescription } from '@/api/client/getErrorDescription';
import { isEndpointError } from '@/api/client/isEndpointError';

type Alias = Parameters<typeof isEndpointError>[1];

/** Lets a form say why the server refused one of its requests. After any other failure it stays as it is. */
export const showServerError = <Values extends FieldValues>(
  { setError }: Pick<UseFormReturn<Values>, 'setError'>,
  error: unknown,
  ...requests: Alias[]
) => {
  if (requests.some((alias) => isEndpointError(error, alias))) {
    setError('root.server', { message: getErrorDescription(error) });
  }
};
