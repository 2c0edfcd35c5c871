import { addSeconds } from 'date-fns/addSeconds';
import { useNow } from '@/base/time/useNow';
import { useKept } from '@/elements/visit/useKept';

/** In seconds. */
const PAUSE = 60;

/** How long a number has to wait for its next code, in seconds. */
export const useCodePause = (mobile = '') => {
  const [ends, setEnds] = useKept<Record<string, number>>('next codes', {});
  const end = ends[mobile] ?? 0;
  const now = useNow((time) => (time.getTime() < end ? addSeconds(time, 1) : undefined));
  // The clock may have stood still until the code was sent.
  const secondsLeft = Math.min(PAUSE, Math.max(0, Math.round((end - now.getTime()) / 1000)));
  return { secondsLeft, begin: () => setEnds((all) => ({ ...all, [mobile]: Date.now() + PAUSE * 1000 })) };
};
