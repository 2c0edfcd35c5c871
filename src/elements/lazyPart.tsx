import { type ComponentType, lazy, Suspense } from 'react';
import { afterLaunch } from '@/platform/launchScreen/launchScreen';
import { ErrorBoundary } from './ErrorBoundary';

/**
 * A part that its page can be read without, such as a carousel: the app's first moments belong to texts and pictures.
 * Until its code has run, and if it throws, `Waiting` stands in its place, and should take the same room.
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
