import { useRef } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';

/**
 * What the button of a form does. The second of two taps comes before the button is drawn disabled, and must not send the
 * form again.
 */
export const useSubmit = <Values extends FieldValues>(
  { handleSubmit }: Pick<UseFormReturn<Values>, 'handleSubmit'>,
  send: (values: Values) => Promise<unknown>,
) => {
  const isSending = useRef(false);
  return async () => {
    if (isSending.current) return;
    isSending.current = true;
    try {
      await handleSubmit(send)();
    } finally {
      isSending.current = false;
    }
  };
};
