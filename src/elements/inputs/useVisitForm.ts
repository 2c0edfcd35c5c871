import { createFormControl, type FieldValues, type UseFormProps, type UseFormReturn, useForm } from 'react-hook-form';
import { useVisit } from '../visit/VisitProvider';

/**
 * `useForm` for a form in a window: its values and its submitting state are kept until the visit ends. Several forms in one
 * visit need different names.
 */
export const useVisitForm = <Values extends FieldValues>(
  { defaultValues, ...options }: UseFormProps<Values>,
  name = 'form',
): UseFormReturn<Values> => {
  const { formControl } = useVisit().getOrCreate(name, () => createFormControl({ ...options, defaultValues }));
  return useForm({ ...options, formControl });
};
