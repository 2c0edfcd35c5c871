import type { ReactNode } from 'react';
import { clearUnusedQueries } from '@/api/clearUnusedQueries';
import { ErrorBoundary } from '@/elements/ErrorBoundary';
import { BrokenPage } from './BrokenPage';

/** The props that the navigator passes to each page. */
export type PageProps = { route?: { key: string; params?: unknown } };

/** Catches errors of a page that can't be rendered, so that the rest of the app goes on. New parameters render the page again. */
export const PageBoundary = ({ route, children }: PageProps & { children: ReactNode }) => (
  <ErrorBoundary
    resetKey={route?.params}
    renderFallback={(tryAgain) => (
      <BrokenPage
        routeKey={route?.key}
        onRetry={() => {
          // Otherwise the page would fail again with the same cached response.
          clearUnusedQueries();
          tryAgain();
        }}
      />
    )}
  >
    {children}
  </ErrorBoundary>
);
