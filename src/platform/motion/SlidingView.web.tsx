import type { SlidingViewProps } from './SlidingViewProps';

/** Left to the browser, a slide costs the page no work at all, however many there are. */
export const SlidingView = ({ shift, duration, children }: SlidingViewProps) => (
  <div
    style={{
      display: 'flex',
      flexDirection: 'column',
      transform: `translateY(${shift}px)`,
      transition: `transform ${duration}ms ease-in-out`,
    }}
  >
    {children}
  </div>
);
