import { reportError } from '@/platform/errorReports/reportError';

/** Counting what people do must never get in their way: whatever fails here ends here, and is reported. */
export const runSafely = async (work: () => unknown): Promise<void> => {
  try {
    await work();
  } catch (error) {
    reportError(error);
  }
};
