import { reportError } from '@/platform/errorReports/reportError';
import { oneSignal } from '@/platform/onesignal/oneSignal';

export const getOneSignalId = async () => {
  try {
    return (await oneSignal.getOneSignalId()) || null;
  } catch (error) {
    reportError(error);
    return null;
  }
};
