import { type ComponentType, lazy, Suspense } from 'react';
import { afterLaunch } from '@/platform/launchScreen/launchScreen';
import { ErrorBoundary } from './ErrorBoundary';

/**
 * A part that its page can do without, such as a carousel. Its code loads only after the launch. Until then, and if it throws,
 * `Waiting` is shown, which should have the same size.
 */
export const lazyPart = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Waiting: ComponentType<Props> = () => null,
): ComponentType<Props> => {
  const Part = lazy(async () => {
    await afterLaunch;
    return { default: await load() };
  }) as unknown as ComponentType<Props>;

  return (props) => {
    const waiting = <Waiting {...props} />;
    return (
      <ErrorBoundary renderFallback={() => waiting}>
        <Suspense fallback={waiting}>
          <Part {...props} />
        </Suspense>
      </ErrorBoundary>
    );
  };
};
