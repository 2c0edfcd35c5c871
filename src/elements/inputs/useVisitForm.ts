import { createFormControl, type FieldValues, type UseFormProps, type UseFormReturn, useForm } from 'react-hook-form';
import { useVisit } from '../visit/VisitProvider';

/**
 * `useForm` for what stands in a window: what was typed, and that it is being sent, lasts as long as the visit. One visit
 * with several forms names them.
 */
export const useVisitForm = <Values extends FieldValues>(
  { defaultValues, ...options }: UseFormProps<Values>,
  name = 'form',
): UseFormReturn<Values> => {
  const { formControl } = useVisit().getOrCreate(name, () => createFormControl({ ...options, defaultValues }));
  return useForm({ ...options, formControl });
};
