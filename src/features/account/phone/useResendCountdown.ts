import { addSeconds } from 'date-fns/addSeconds';
import { isRecent } from '@/base/time/isRecent';
import { useNow } from '@/base/time/useNow';
import { useVisitState } from '@/elements/visit/useVisitState';

const RESEND_AFTER_MS = 60_000;

/** The seconds until another code can be sent to a number. */
export const useResendCountdown = (mobile = '') => {
  const [times, setTimes] = useVisitState<Record<string, number>>('sent codes', {});
  const sentAt = times[mobile] ?? 0;
  // Ticks all the time: with an outdated `now` the button would stay enabled after a code was sent.
  const now = useNow((time) => addSeconds(time, 1)).getTime();
  const left = isRecent(sentAt, RESEND_AFTER_MS, now) ? Math.min(RESEND_AFTER_MS, sentAt + RESEND_AFTER_MS - now) : 0;
  return {
    secondsLeft: Math.round(left / 1000),
    begin: () => setTimes((all) => ({ ...all, [mobile]: Date.now() })),
  };
};
