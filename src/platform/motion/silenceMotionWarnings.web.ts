/** Only development builds warn. Others don't load the library for it. */
export const silenceMotionWarnings = async (): Promise<void> => {
  if (__DEV__) {
    const { configureReanimatedLogger, ReanimatedLogLevel } = await import('react-native-reanimated');
    configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: false });
  }
};
