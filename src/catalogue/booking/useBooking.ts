import { useRef } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { useI18n } from '@/base/texts/useI18n';
import { showServerError } from '@/elements/inputs/showServerError';
import { useSubmit } from '@/elements/inputs/useSubmit';
import type { ScrollView } from '@/elements/ScrollView';
import { useVisit } from '@/elements/visit/Place';
import { showAlert } from '@/platform/alerts/showAlert';
import type { Wishes } from './wishes';

/**
 * Sends a booking's form once. On a long page nobody sees at the button what is wrong elsewhere: missing days are scrolled to,
 * as they stand near the top, and a refusal is told.
 */
export const useBooking = <Values extends Wishes>(
  form: UseFormReturn<Values>,
  book: (values: Values) => Promise<unknown>,
) => {
  const { i18n } = useI18n();
  const visit = useVisit();
  const page = useRef<ScrollView>(null);

  const send = async (values: Values) => {
    try {
      await book(values);
    } catch (error) {
      const message = showServerError(form, error);
      if (message) visit.goOn(() => showAlert(i18n.t('texts.error'), message));
    }
  };
  const submit = useSubmit(form, send, ({ start_date, end_date }) => {
    if (start_date || end_date) page.current?.scrollTo({ y: 0, animated: false });
  });
  return { page, submit };
};
