import { runSafely } from '@/base/analytics/runSafely';
import { reportError } from '@/platform/errorReports/reportError';

/** Sends one occasion to one service. Answers nothing when there was nothing to send. */
export type Emitter<Input> = (input: Input) => Promise<void> | undefined;

/** Tells several services of the same occasion. */
export const combineEmitters =
  <Input = void>(...emitters: ((input: Input) => unknown)[]) =>
  (input: Input) => {
    for (const emit of emitters) emit(input);
  };

/**
 * Makes the emitters of one service. Each is a function that describes an occasion: it turns what the caller has at
 * hand into the arguments of the service's call, or into nothing. Callers never hear of a failure.
 */
export const emitterTo =
  <Call extends unknown[]>(isOff: boolean, send: (...call: Call) => unknown) =>
  <Input = void>(describe: (input: Input) => Call | undefined): Emitter<Input> =>
  (input) => {
    if (isOff) return;
    try {
      const call = describe(input);
      if (!call) return;
      const sending = send(...call);
      return runSafely(() => sending);
    } catch (error) {
      reportError(error);
    }
  };
