/** Only a development build complains; any other is spared the library at the start. */
export const silenceMotionWarnings = async (): Promise<void> => {
  if (__DEV__) {
    const { configureReanimatedLogger, ReanimatedLogLevel } = await import('react-native-reanimated');
    configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: false });
  }
};
