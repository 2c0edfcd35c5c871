import type { ReactNode } from 'react';
import { clearUnusedQueries } from '@/api/clearUnusedQueries';
import { ErrorBoundary } from '@/elements/ErrorBoundary';
import { BrokenPage } from './BrokenPage';

/** What the navigator hands to each of its pages. */
export type PageProps = { route?: { key: string; params?: unknown } };

/** What one page throws while it is drawn ends there: the rest of the app goes on. New parameters start it afresh. */
export const PageBoundary = ({ route, children }: PageProps & { children: ReactNode }) => (
  <ErrorBoundary
    about={route?.params}
    renderFallback={(tryAgain) => (
      <BrokenPage
        routeKey={route?.key}
        onRetry={() => {
          // The answer that it could not be drawn from is still there.
          clearUnusedQueries();
          tryAgain();
        }}
      />
    )}
  >
    {children}
  </ErrorBoundary>
);
