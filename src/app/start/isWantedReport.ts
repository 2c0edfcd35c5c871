import type { ErrorEvent } from '@/platform/errorReports/errorReports';

type Exception = NonNullable<NonNullable<ErrorEvent['exception']>['values']>[number];
type Frame = NonNullable<NonNullable<Exception['stacktrace']>['frames']>[number];

const isChatService = ({ filename }: Frame) => /node_modules\/@sendbird\//.test(filename ?? '');

/** The native half of the animation runtime names itself in different places of a frame. */
const isAnimationRuntime = (frame: Frame) =>
  [frame.filename, frame.module, frame.function, frame.package].some((text) => /\bworklets\b/i.test(text ?? ''));

const isOwnCode = (frame: Frame) =>
  frame.filename !== undefined && !/node_modules|InternalBytecode/.test(frame.filename) && !isAnimationRuntime(frame);

const isHang = ({ mechanism }: Exception) => mechanism?.type === 'AppHang' || mechanism?.type === 'AppExitInfo';

/** Errors that happen wholly inside the chat client, and hangs inside the animation runtime, are not ours to mend. */
export const isWantedReport = (event: ErrorEvent) => {
  const exception = event.exception?.values?.[0];
  const frames = exception?.stacktrace?.frames ?? [];
  if (!exception || frames.some(isOwnCode)) return true;
  return !frames.some(isChatService) && !(isHang(exception) && frames.some(isAnimationRuntime));
};
