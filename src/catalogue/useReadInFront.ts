import { useIsInFront } from '@/elements/visit/Place';

/**
 * Banks and clinics change what was bought at any time: its pages read it anew whenever they come to the front, alone or with
 * the whole app.
 */
export const useReadInFront = (isReady = true) => ({
  enabled: useIsInFront() && isReady,
  staleTime: 0,
  refetchOnWindowFocus: true,
});
