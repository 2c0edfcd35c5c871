import type { RefObject } from 'react';
import type { FieldErrors } from 'react-hook-form';
import type { ScrollView } from 'react-native';
import type { Wishes } from './wishes';

/** A form that was sent without its days shows them: they stand near the top, and the button at the end. */
export const showDates = (errors: FieldErrors<Wishes>, page: RefObject<ScrollView | null>) => {
  if (errors.start_date || errors.end_date) page.current?.scrollTo({ y: 0, animated: false });
};
