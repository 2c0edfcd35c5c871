import { useRef } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { showServerError } from '@/elements/inputs/showServerError';
import { useSubmit } from '@/elements/inputs/useSubmit';
import type { ScrollView } from '@/elements/ScrollView';
import { useShowError } from '@/elements/useShowError';
import type { PreferredDates } from './preferredDates';

/**
 * Submits a booking form once. Errors may be far from the button on these long pages: missing dates are scrolled to,
 * and a refusal also shows an alert.
 */
export const useBooking = <Values extends PreferredDates>(
  form: UseFormReturn<Values>,
  book: (values: Values) => Promise<unknown>,
) => {
  const showError = useShowError();
  const page = useRef<ScrollView>(null);

  const send = async (values: Values) => {
    try {
      await book(values);
    } catch (error) {
      showServerError(form, error);
      showError(error);
    }
  };
  const submit = useSubmit(form, send, ({ start_date, end_date }) => {
    if (start_date || end_date) page.current?.scrollTo({ y: 0, animated: false });
  });
  return { page, submit };
};
