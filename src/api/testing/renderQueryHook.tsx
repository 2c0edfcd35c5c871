import type { QueryClient } from '@tanstack/react-query';
import { create, type ReactTestRenderer } from 'react-test-renderer';

// Screens are drawn when the app would draw them, not when a test says so: the order is what is looked at.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });

/** Between an answer and the next question a screen is drawn, which takes several idle turns, and more on a busy machine. */
const quiet = async (queryClient: QueryClient) => {
  for (let idle = 0; idle < 50; idle += 1) {
    await new Promise((done) => setTimeout(done, 1));
    if (queryClient.isFetching() || queryClient.isMutating()) idle = 0;
  }
};

let screens: { renderer: ReactTestRenderer; queryClient: QueryClient }[] = [];

afterEach(() => {
  for (const { renderer, queryClient } of screens) {
    renderer.unmount();
    queryClient.clear();
  }
  screens = [];
});

type ScreenProps<Result> = { useIt: () => Result; onDrawn: (result: Result) => void };

const Screen = <Result,>({ useIt, onDrawn }: ScreenProps<Result>) => {
  onDrawn(useIt());
  return null;
};

/** For tests: opens a screen that uses the hook, with the app's own query cache, and waits until all is answered. */
export const renderQueryHook = async <Result,>(useIt: () => Result) => {
  const { QueryClientProvider }: typeof import('@tanstack/react-query') = require('@tanstack/react-query');
  const { queryClient }: typeof import('../queryClient') = require('../queryClient');
  let drawn: Result[] = [];
  const onDrawn = (result: Result) => drawn.push(result);
  const renderer = create(
    <QueryClientProvider client={queryClient}>
      <Screen useIt={useIt} onDrawn={onDrawn} />
    </QueryClientProvider>,
  );
  screens.push({ renderer, queryClient });
  await quiet(queryClient);
  return {
    /** What the hook gave when the screen was last drawn. */
    last: () => drawn[drawn.length - 1] as Result,
    /** Does something to the app, and answers with what the screen went through until all was quiet again. */
    during: async (work: () => unknown) => {
      drawn = [];
      await work();
      await quiet(queryClient);
      return drawn;
    },
  };
};
