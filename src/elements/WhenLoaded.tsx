import type { ReactNode } from 'react';
import { Loader } from './Loader';
import { NotLoaded } from './placeholders/NotLoaded';

type Props<Data> = {
  /** What a query hook gives. */
  query: { data: Data; isError: boolean; refetch: () => unknown };
  /** For pages whose waiting looks like what comes. */
  loader?: ReactNode;
  /** In place of asking the query again. */
  onRetry?: () => unknown;
  /** What stands around the loader and the other try, where the header comes with the answer. */
  frame?: (waiting: ReactNode) => ReactNode;
  children: (data: NonNullable<Data>) => ReactNode;
};

const LARGE = <Loader size="large" style={{ flex: 1, justifyContent: 'center' }} />;

const asItIs = (waiting: ReactNode) => waiting;

/**
 * What is drawn from an answer; until there is one, a loader or another try. A failed refresh never takes away what is
 * there. The page's header, events and dialogs stand outside: they are there from the start.
 */
export const WhenLoaded = <Data,>({
  query: { data, isError, refetch },
  loader = LARGE,
  onRetry,
  frame = asItIs,
  children,
}: Props<Data>) => {
  if (data !== undefined && data !== null) return children(data);
  // An empty answer won't fill by waiting.
  const hasFailed = isError || data === null;
  return frame(hasFailed ? <NotLoaded onRetry={onRetry ?? refetch} /> : loader);
};
