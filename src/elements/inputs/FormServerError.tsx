import { useFormState } from 'react-hook-form';
import { FormError } from './FormError';

/** Why the server refused the enclosing form, until it is sent again. */
export const FormServerError = () => {
  const { errors } = useFormState();
  const message = errors.root?.server?.message;
  return message ? <FormError errors={[message]} /> : null;
};
