import type { UseQueryOptions } from '@tanstack/react-query';

/** Query options that a screen may pass to a shared query hook, e.g. `enabled`. They override the hook's own. */
export type ReadOptions<Answer> = Omit<UseQueryOptions<Answer>, 'queryKey' | 'queryFn'>;
