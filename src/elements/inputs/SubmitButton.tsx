import { useFormState } from 'react-hook-form';
import { Button, type ButtonProps } from '../Button';

/** Sends the form around it, and shows that it is on its way. */
export const SubmitButton = ({ disabled, loading, ...button }: ButtonProps) => {
  const { isSubmitting } = useFormState();
  return <Button size="lg" {...button} disabled={isSubmitting || disabled} loading={isSubmitting || loading} />;
};
