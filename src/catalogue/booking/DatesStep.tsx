import { useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { ButtonInput } from '@/elements/inputs/ButtonInput';
import { FormFieldError } from '@/elements/inputs/FormFieldError';
import { Text } from '@/elements/Text';
import { BookingStep } from './BookingStep';
import { DatesSheet, type DatesSheetProps } from './DatesSheet';
import { formatPreferredDates } from './formatPreferredDates';
import type { PreferredDates } from './preferredDates';

type Props = Omit<DatesSheetProps, 'visible' | 'onClose'> & { isWaiting: boolean };

/** The second step of a booking: two preferred days. The form around it must hold `PreferredDates`. */
export const DatesStep = ({ isWaiting, ...sheet }: Props) => {
  const { i18n } = useI18n();
  const { control, formState } = useFormContext<PreferredDates>();
  const dates = useWatch({ control }) as PreferredDates;
  const { errors, isSubmitting } = formState;
  const [isOpen, setOpen] = useState(false);
  const error = errors.start_date ?? errors.end_date;
  return (
    <BookingStep number={2} title={i18n.t('inputs.choose_two_times')} isWaiting={isWaiting}>
      <Text text={i18n.t('inputs.admins_will_select_branch_times')} variant="secondary" />
      <View>
        <ButtonInput
          label={i18n.t('inputs.date')}
          placeholder={i18n.t('inputs.when_would_you_like_to_go')}
          value={formatPreferredDates(dates, i18n)}
          textSize="base"
          invalid={error !== undefined}
          disabled={isSubmitting}
          onPress={isSubmitting ? undefined : () => setOpen(true)}
        />
        <FormFieldError error={error} />
        <DatesSheet {...sheet} visible={isOpen} onClose={() => setOpen(false)} />
      </View>
    </BookingStep>
  );
};
