import type { ReactNode } from 'react';
import { ErrorBoundary } from './ErrorBoundary';

const nothing = () => null;

type Props = {
  /** What the children are drawn from: when it changes, they are rendered again. */
  about?: unknown;
  children: ReactNode;
};

/** One of many cards, or a part that the page can do without: if it throws, only this part disappears. */
export const OptionalPart = ({ about, children }: Props) => (
  <ErrorBoundary renderFallback={nothing} about={about}>
    {children}
  </ErrorBoundary>
);
