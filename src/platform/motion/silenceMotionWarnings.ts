import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';

/** No complaint about a shared value that is read while drawing: libraries do it on purpose. */
export const silenceMotionWarnings = (): void => {
  configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: false });
};
