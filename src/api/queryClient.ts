import { MutationCache, QueryCache, QueryClient } from '@tanstack/react-query';
import { reportError } from '@/platform/errorReports/reportError';

/** An answer that says no will say no again; a request that got none may have better luck. */
const wasAnswered = (error: unknown) => error instanceof Error && 'status' in error && error.status !== undefined;

/** The one cache of server data, which also holds the session stores. */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({ onError: (error) => reportError(error) }),
  mutationCache: new MutationCache({ onError: (error) => reportError(error) }),
  defaultOptions: {
    queries: {
      retry: (failures, error) => failures < 1 && !wasAnswered(error),
      networkMode: 'always',
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
    },
    mutations: { retry: false, networkMode: 'always' },
  },
});
