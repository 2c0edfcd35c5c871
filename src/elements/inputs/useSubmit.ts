import type { FieldErrors, FieldValues, UseFormReturn } from 'react-hook-form';
import { useOneAtATime } from '../useOneAtATime';

/** Returns the `onPress` of a form's button. It validates and sends the form, and ignores presses until that is done. */
export const useSubmit = <Values extends FieldValues>(
  { handleSubmit }: Pick<UseFormReturn<Values>, 'handleSubmit'>,
  send: (values: Values) => unknown,
  /** Only needed for fields that can't be focused: the others get the focus by themselves. */
  onInvalid?: (errors: FieldErrors<Values>) => unknown,
) => {
  const { run } = useOneAtATime();
  return () => run(() => handleSubmit(send, onInvalid)());
};
