import { runSafely } from '@/base/analytics/runSafely';
import { reportError } from '@/platform/errorReports/reportError';

/** Sends an event to one service. Returns `undefined` if there was nothing to send. */
export type Emitter<Input> = (input: Input) => Promise<void> | undefined;

/** Sends the same event to several services. */
export const combineEmitters =
  <Input = void>(...emitters: ((input: Input) => unknown)[]) =>
  (input: Input) => {
    for (const emit of emitters) emit(input);
  };

/**
 * Creates the emitters of one service. `describe` turns the caller's data into the arguments of `send`, or into `undefined` if
 * there is nothing to send. An emitter never throws: failures are only reported.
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
