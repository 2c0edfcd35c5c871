import { addSeconds } from 'date-fns/addSeconds';
import { isRecent } from '@/base/time/isRecent';
import { useNow } from '@/base/time/useNow';
import { useVisitState } from '@/elements/visit/useVisitState';

const RESEND_AFTER_MS = 60_000;

/** How long a number has to wait for its next code, in seconds. */
export const useResendCountdown = (mobile = '') => {
  const [times, setTimes] = useVisitState<Record<string, number>>('sent codes', {});
  const sentAt = times[mobile] ?? 0;
  // Ticks all the time: a clock that stood still would let another code go while this one has just been sent.
  const now = useNow((time) => addSeconds(time, 1)).getTime();
  const left = isRecent(sentAt, RESEND_AFTER_MS, now) ? Math.min(RESEND_AFTER_MS, sentAt + RESEND_AFTER_MS - now) : 0;
  return {
    secondsLeft: Math.round(left / 1000),
    begin: () => setTimes((all) => ({ ...all, [mobile]: Date.now() })),
  };
};
