import { useRef } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { isCalledOff, reportError } from '@/platform/errorReports/reportError';
import { keepPressedPlace } from '@/platform/gestures/pressPause';
import { haptics } from '../haptics';

/**
 * What the button of a form does. The second of two taps comes before the button is drawn disabled, and must not send the
 * form again. What fails without the form's own answer to it is felt and reported.
 */
export const useSubmit = <Values extends FieldValues>(
  { handleSubmit }: Pick<UseFormReturn<Values>, 'handleSubmit'>,
  send: (values: Values) => unknown,
) => {
  const isSending = useRef(false);
  return async () => {
    if (isSending.current) return;
    isSending.current = true;
    const endAtPlace = keepPressedPlace();
    try {
      await handleSubmit(send)();
    } catch (error) {
      if (!isCalledOff(error)) haptics.error();
      reportError(error);
    }
    isSending.current = false;
    endAtPlace();
  };
};
