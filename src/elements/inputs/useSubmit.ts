import type { FieldErrors, FieldValues, UseFormReturn } from 'react-hook-form';
import { useOneAtATime } from '../useOneAtATime';

/** What the button of a form does: checks the form, and sends it once. */
export const useSubmit = <Values extends FieldValues>(
  { handleSubmit }: Pick<UseFormReturn<Values>, 'handleSubmit'>,
  send: (values: Values) => unknown,
  /** Fields that can be focused are, by themselves. */
  onInvalid?: (errors: FieldErrors<Values>) => unknown,
) => {
  const { run } = useOneAtATime();
  return () => run(() => handleSubmit(send, onInvalid)());
};
