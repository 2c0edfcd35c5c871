import { oneSignal } from '@/platform/onesignal/oneSignal';

export const getOneSignalId = async () => {
  try {
    return (await oneSignal.getOneSignalId()) || null;
  } catch {
    return null;
  }
};
