import { reportError } from '@/platform/errorReports/reportError';

/** What the service says of a number or an address. */
export type Verification = { success?: boolean; isVerified?: boolean; contact?: string };

type Watcher = {
  check: () => Promise<Verification>;
  /** `isReturn`: the person had just come back to the app. */
  onVerified: (contact: string, isReturn: boolean) => void;
  onTimeout: () => void;
  /** Milliseconds between two checks of a round. */
  interval: number;
  /** The number of checks after which a round ends. */
  attempts: number;
};

type Round = { contact: string; checks: number; isOver: boolean };

/** In milliseconds: the service needs a moment to learn that the link was opened. */
const CHECK_DELAY_MS = 1000;

/**
 * Waits until somebody has opened the link that was sent to them. It asks again and again for a while, and once more
 * whenever they come back to the app. A check that gets no answer decides nothing.
 */
export const createVerificationWatch = ({ check, onVerified, onTimeout, interval, attempts }: Watcher) => {
  /** The round of checks that goes on, if any. Answers to an older one's are ignored. */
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
    /** A link was sent to this number or address. */
    start,
    /** A link was sent there before the app was ended. It may have been opened since: asks once. */
    resume: async (contact: string) => {
      const asked = { contact, checks: 0, isOver: true };
      round = asked;
      await ask(asked, false);
      if (round === asked) forget();
    },
    /** Asks no more by itself, until the person comes back to the app. */
    pause,
    /** Nobody waits for it any more. */
    forget,
    /** They are back: perhaps they have opened the link. */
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
