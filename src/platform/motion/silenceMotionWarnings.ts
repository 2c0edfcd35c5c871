import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';

/** Turns off the warning about shared values that are read during a render: libraries do that on purpose. */
export const silenceMotionWarnings = (): void => {
  configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: false });
};
