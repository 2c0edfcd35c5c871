import type { SlidingViewProps } from './SlidingViewProps';

/** Animated by the browser, so it costs the page no work. */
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
