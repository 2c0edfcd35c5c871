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

/**
 * Whether the microphone can be used. Asks the user if necessary. Phones ask one question at a time, so calls at the same time
 * share the answer.
 */
export const ensureMicrophonePermission = () => {
  question ??= ask().finally(() => {
    question = undefined;
  });
  return question;
};
