import type { OrderItemReservationSchema } from '@/api/orders/appointmentSchemas';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { useAddToCalendar } from '../calendar/useAddToCalendar';

type Props = {
  /** What the appointment is for. */
  name: string;
  appointment: OrderItemReservationSchema;
  storageKey: string;
  variant: 'light_flat' | 'light_gray';
};

export const CalendarButton = ({ name, appointment, storageKey, variant }: Props) => {
  const { i18n } = useI18n();
  const { onPress, isLoading, isAdded } = useAddToCalendar({ name, appointment, storageKey });
  return (
    <Button
      text={i18n.t('buttons.calendar')}
      size="xs"
      textSize="xss"
      variant={variant}
      fullWidth={false}
      before={<Icon name={isAdded ? 'checkmark' : 'addOutline'} size={14} />}
      styleContainer={{ gap: 4 }}
      disabled={isLoading}
      loading={isLoading}
      onPress={onPress}
    />
  );
};
