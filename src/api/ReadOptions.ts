import type { UseQueryOptions } from '@tanstack/react-query';

/** What a screen may set about a shared read: `enabled`, freshness, polling. It holds over the read's own settings. */
export type ReadOptions<Answer> = Omit<UseQueryOptions<Answer>, 'queryKey' | 'queryFn'>;
