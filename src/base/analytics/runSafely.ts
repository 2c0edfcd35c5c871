import { reportError } from '@/platform/errorReports/reportError';

/** Analytics must never break what the user is doing: every failure ends here, and is reported. */
export const runSafely = async (work: () => unknown): Promise<void> => {
  try {
    await work();
  } catch (error) {
    reportError(error);
  }
};
