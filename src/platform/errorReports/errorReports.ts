/*
 * Starts Sentry on the phone and makes it the receiver of what `reportError` sends. Events and
 * breadcrumbs pass through filters here first, and the navigation integration is shared by `init`
 * and `registerNavigation`.
 */
import { captureException, init, reactNavigationIntegration, wrap } from '@sentry/react-native';
import type { ComponentType } from 'react';
import { isThirdPartyCrash } from './isThirdPartyCrash';
import { redactUrl } from './redactUrl';
import { sendReportsTo } from './reportError';
import type { ErrorReportSettings } from './types';

const navigation = reactNavigationIntegration({
  enableTimeToInitialDisplay: true,
  ignoreEmptyBackNavigationTransactions: true,
  // "cart/details": many pages are called "details".
  useFullPathsForNavigationRoutes: true,
});

export const startErrorReports = ({ dsn, ignoredMessages, ...build }: ErrorReportSettings): void => {
  // Without a URL, `sendReportsTo` isn't reached either, so `reportError` keeps writing to the
  // console.
  if (!dsn) return;
  init({
    dsn,
    ...build,
    integrations: [navigation],
    ignoreErrors: ignoredMessages,
    // Returning null drops the event.
    beforeSend: (event) => (isThirdPartyCrash(event) ? null : event),
    // The step is copied with its URL redacted; one without a URL passes unchanged.
    beforeBreadcrumb: (step) => {
      const address: unknown = step.data?.url;
      return typeof address === 'string' ? { ...step, data: { ...step.data, url: redactUrl(address) } } : step;
    },
  });
  sendReportsTo(captureException);
};

export const wrapWithErrorReports = <Props extends Record<string, unknown>>(Component: ComponentType<Props>) =>
  wrap(Component);

/** Passes on the navigation container, so that reports show which pages led to the error. */
export const registerNavigation = (container: unknown): void => navigation.registerNavigationContainer(container);
