import type { QueryClient } from '@tanstack/react-query';
import { create, type ReactTestRenderer } from 'react-test-renderer';

// Without `act` React renders when it would in the app. The tests check that order.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });

/** Waits until no request has run for 50 timer ticks: after an answer a screen has to render before it sends its next request. */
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

/** For tests: renders a hook with the app's own query cache, and waits until all its requests are answered. */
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
    /** The hook's last result. */
    last: () => drawn[drawn.length - 1] as Result,
    /** Runs `work`, waits until all requests are answered, and returns the hook's results since then. */
    during: async (work: () => unknown) => {
      drawn = [];
      await work();
      await quiet(queryClient);
      return drawn;
    },
  };
};
