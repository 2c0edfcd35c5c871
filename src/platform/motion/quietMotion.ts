import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';

/** No complaint about a shared value that is read while drawing: libraries do it on purpose. */
export const quietMotion = (): void => {
  configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: false });
};
