import type { ReactNode } from 'react';
import { Loader } from './Loader';
import { NotLoaded } from './placeholders/NotLoaded';

type Props<Data> = {
  /** The result of a query hook. */
  query: { data: Data; isError: boolean; refetch: () => unknown };
  /** A placeholder that looks like the content, instead of the spinner. */
  loader?: ReactNode;
  /** Called instead of the query's `refetch`. */
  onRetry?: () => unknown;
  /** Wraps the loader and the retry, for pages whose header is part of `children`. */
  frame?: (waiting: ReactNode) => ReactNode;
  children: (data: NonNullable<Data>) => ReactNode;
};

const LARGE = <Loader size="large" style={{ flex: 1, justifyContent: 'center' }} />;

const asItIs = (waiting: ReactNode) => waiting;

/**
 * Draws `children` from a query's data. Until there is any, it shows a loader or a retry. A failed refresh keeps the old data.
 * The page's header, events and dialogs belong outside, as they are needed from the start.
 */
export const WhenLoaded = <Data,>({
  query: { data, isError, refetch },
  loader = LARGE,
  onRetry,
  frame = asItIs,
  children,
}: Props<Data>) => {
  if (data !== undefined && data !== null) return children(data);
  // An empty response won't change by waiting.
  const hasFailed = isError || data === null;
  return frame(hasFailed ? <NotLoaded onRetry={onRetry ?? refetch} /> : loader);
};
