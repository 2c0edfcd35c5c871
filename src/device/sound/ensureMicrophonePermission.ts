import { reportError } from '@/platform/errorReports/reportError';
import { checkPermission, requestPermission } from '@/platform/permissions/permissions';

const ask = async () => {
  try {
    if ((await checkPermission('microphone')) === 'granted') return true;
    return (await requestPermission('microphone')) === 'granted';
  } catch (error) {
    reportError(error);
    return false;
  }
};

let question: Promise<boolean> | undefined;

/** Whether the microphone may be used. The phone takes one question at a time: whoever asks meanwhile gets the same answer. */
export const ensureMicrophonePermission = () => {
  question ??= ask().finally(() => {
    question = undefined;
  });
  return question;
};
