import { focusManager, MutationCache, QueryCache, QueryClient } from '@tanstack/react-query';
import { onAppStateChange } from '@/platform/appState/appState';
import { reportError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from './client/ApiRequestError';
import { isRefused } from './client/isRefused';

const hasTimedOut = (error: unknown) => error instanceof ApiRequestError && error.hasTimedOut;

/** Retries a failed query once, unless it was refused for good or timed out: nobody waits for the time limit twice. */
export const shouldRetry = (failures: number, error: unknown) =>
  failures < 1 && !isRefused(error) && !hasTimedOut(error);

// React Query notices focus only in a browser. On the phone `refetchOnWindowFocus` depends on this listener.
focusManager.setEventListener((onFocus) => onAppStateChange((state) => state === 'active' && onFocus()));

/** The app's only query cache. It also holds the stores (`createStore`). */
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
