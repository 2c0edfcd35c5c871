import type { ReactNode } from 'react';
import { ErrorBoundary } from './ErrorBoundary';

const nothing = () => null;

type Props = {
  /** The data that the children show: when it changes, they are rendered again. */
  resetKey?: unknown;
  children: ReactNode;
};

/** One of many cards, or a part that the page can do without: if it throws, only this part disappears. */
export const OptionalPart = ({ resetKey, children }: Props) => (
  <ErrorBoundary renderFallback={nothing} resetKey={resetKey}>
    {children}
  </ErrorBoundary>
);
