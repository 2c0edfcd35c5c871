import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { faceSkinScannerApiClient } from './faceSkinScannerApiClient';
import type { ScannerAnswer } from './types';

type Credits = ScannerAnswer<'checkCredits'>;

export const faceSkinScannerQueryKeys = {
  all: ['faceSkinScanner'] as const,
  credits: (userId: string) => ['faceSkinScanner', 'credits', userId] as const,
};

/** Generations take from the credits without a word here: whoever shows them asks again. The options lie over its own. */
export const useFaceSkinScannerCheckCredits = (userId: string, options?: Partial<UseQueryOptions<Credits>>) =>
  useQuery<Credits>({
    queryKey: faceSkinScannerQueryKeys.credits(userId),
    queryFn: () => faceSkinScannerApiClient.checkCredits({ userId }),
    enabled: Boolean(userId),
    ...options,
  });
