import { reportError } from '@/platform/errorReports/reportError';

/** The service's answer about a phone number or email address. */
export type Verification = { success?: boolean; isVerified?: boolean; contact?: string };

type Watcher = {
  check: () => Promise<Verification>;
  /** `isReturn`: this was found out when the user came back to the app. */
  onVerified: (contact: string, isReturn: boolean) => void;
  onTimeout: () => void;
  /** Milliseconds between two checks of a round. */
  interval: number;
  /** The number of checks after which a round ends. */
  attempts: number;
};

type Round = { contact: string; checks: number; isOver: boolean };

/** The service needs a moment to notice that the link was opened. */
const CHECK_DELAY_MS = 1000;

/**
 * Finds out when the user has opened the link that was sent to them. It checks at intervals for a while, and again whenever they
 * come back to the app. A check without an answer never ends a round.
 */
export const createVerificationWatch = ({ check, onVerified, onTimeout, interval, attempts }: Watcher) => {
  /** The current round of checks. Answers to an older round are ignored. */
  let round: Round | undefined;
  let ticking: ReturnType<typeof setInterval> | undefined;
  let returning: ReturnType<typeof setTimeout> | undefined;

  const pause = () => {
    clearInterval(ticking);
    clearTimeout(returning);
    ticking = undefined;
    returning = undefined;
  };

  const forget = () => {
    pause();
    round = undefined;
  };

  const ask = async (asked: Round, isReturn: boolean) => {
    const answer = await check().catch(reportError);
    if (!answer || round !== asked) return;
    const isRefused = answer.success === false;
    if (answer.isVerified && !isRefused) {
      forget();
      onVerified(answer.contact || asked.contact, isReturn);
    } else if (isReturn) {
      if (!isRefused && ticking === undefined) start(asked.contact);
    } else if (asked.checks >= attempts && !asked.isOver) {
      asked.isOver = true;
      pause();
      onTimeout();
    }
  };

  const start = (contact: string) => {
    pause();
    const started = { contact, checks: 0, isOver: false };
    round = started;
    const tick = () => {
      started.checks += 1;
      ask(started, false);
    };
    ticking = setInterval(tick, interval);
    tick();
  };

  return {
    /** Call this when a link was sent to this number or address, or when the user wants to know whether it was opened. */
    start,
    /** Call this if a link was sent before the app was last closed. Checks once whether it was opened since. */
    resume: async (contact: string) => {
      const asked = { contact, checks: 0, isOver: true };
      round = asked;
      await ask(asked, false);
      if (round === asked) forget();
    },
    /** Stops checking until the user comes back to the app. */
    pause,
    /** Stops for good, and ignores a pending answer. */
    forget,
    /** Call this when the user comes back to the app: they may have opened the link. */
    checkReturned: () => {
      const asked = round;
      if (!asked) return;
      pause();
      returning = setTimeout(() => {
        returning = undefined;
        ask(asked, true);
      }, CHECK_DELAY_MS);
    },
  };
};
