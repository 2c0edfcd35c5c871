import { useFormState } from 'react-hook-form';
import { Button, type ButtonProps } from '../Button';

/** The submit button of the enclosing form: disabled, with a spinner, while the form is being sent. */
export const SubmitButton = ({ disabled, loading, ...button }: ButtonProps) => {
  const { isSubmitting } = useFormState();
  return <Button size="lg" {...button} disabled={isSubmitting || disabled} loading={loading || isSubmitting} />;
};
