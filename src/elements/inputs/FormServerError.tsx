import { useFormState } from 'react-hook-form';
import { FormError } from './FormError';

/** The server's error for the enclosing form, until the form is sent again. */
export const FormServerError = () => {
  const { errors } = useFormState();
  const message = errors.root?.server?.message;
  return message ? <FormError errors={[message]} /> : null;
};
