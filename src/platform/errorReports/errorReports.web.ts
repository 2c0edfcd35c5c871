/*
 * Sends the browser's errors to the sandbox in place of a reporting service. Caught errors come
 * through `reportError`, uncaught ones through two window events, and all end in `report`.
 */
import type { ComponentType } from 'react';
import { sendCallToSandbox } from '../browser/sendCallToSandbox';
import { sendReportsTo } from './reportError';
import type { ErrorReportSettings } from './types';

/**
 * Also marks that reporting has started: a second start would add the listeners again and report
 * each uncaught error twice.
 */
let settings: ErrorReportSettings | undefined;

const report = (error: unknown, mechanism: string) => {
  if (!settings) return;
  // Anything can be thrown: a rejection with the text "lost" becomes an Error with that message.
  const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
  if (settings.ignoredMessages.some((text) => message.includes(text))) return;
  const { release, dist, environment } = settings;
  sendCallToSandbox('sentry', name, { message, stack, mechanism, release, dist, environment });
};

export const startErrorReports = (given: ErrorReportSettings): void => {
  if (!given.dsn || settings) return;
  settings = given;
  sendReportsTo((error) => report(error, 'generic'));
  window.addEventListener('error', ({ error, message }) => report(error ?? message, 'onerror'));
  window.addEventListener('unhandledrejection', ({ reason }) => report(reason, 'onunhandledrejection'));
};

/** Does nothing: errors of components reach the window's `error` event by themselves. */
export const wrapWithErrorReports = <Props extends Record<string, unknown>>(Component: ComponentType<Props>) =>
  Component;

export const registerNavigation = (_container: unknown): void => {};
