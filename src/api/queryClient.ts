import { focusManager, MutationCache, QueryCache, QueryClient } from '@tanstack/react-query';
import { onAppStateChange } from '@/platform/appState/appState';
import { reportError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from './client/ApiRequestError';
import { isRefused } from './client/isRefused';

const isOverdue = (error: unknown) => error instanceof ApiRequestError && error.isOverdue;

/** A failed reading is tried once more where that may help. Who has waited to the time limit doesn't wait twice. */
export const shouldRetry = (failures: number, error: unknown) => failures < 1 && !isRefused(error) && !isOverdue(error);

// The library itself hears only a browser's window: this is what `refetchOnWindowFocus` goes by.
focusManager.setEventListener((onFocus) => onAppStateChange((state) => state === 'active' && onFocus()));

/** The one cache of server data, which also holds the session stores. */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({ onError: (error) => reportError(error) }),
  mutationCache: new MutationCache({ onError: (error) => reportError(error) }),
  defaultOptions: {
    queries: {
      retry: shouldRetry,
      networkMode: 'always',
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
    },
    mutations: { retry: false, networkMode: 'always' },
  },
});
