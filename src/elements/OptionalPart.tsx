import type { ReactNode } from 'react';
import { ErrorBoundary } from './ErrorBoundary';

const nothing = () => null;

type Props = {
  /** What it is drawn from: something new gets another try. */
  about?: unknown;
  children: ReactNode;
};

/** One of many cards, or a part that its page can be read without: should it throw, the others stay. */
export const OptionalPart = ({ about, children }: Props) => (
  <ErrorBoundary renderFallback={nothing} about={about}>
    {children}
  </ErrorBoundary>
);
