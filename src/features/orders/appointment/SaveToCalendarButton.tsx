import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { useAddToCalendar } from '../calendar/useAddToCalendar';
import type { AppointmentRecord } from './appointmentValues';

export const SaveToCalendarButton = ({ record }: { record: AppointmentRecord }) => {
  const { i18n } = useI18n();
  const { name, start_date, end_date, branches } = record;
  const branch = branches?.[0]?.attributes;
  const appointment = { branch_name: branch?.name, address: branch?.address, start_date, end_date };
  const { onPress, isLoading } = useAddToCalendar({ name, appointment });
  return (
    <Button
      text={i18n.t('buttons.add_to_mobile_calendar')}
      variant="secondary"
      fullWidth={false}
      before={<Icon name="calendar" size={16} variant="brand" />}
      disabled={isLoading}
      loading={isLoading}
      style={{ alignSelf: 'flex-start' }}
      onPress={onPress}
    />
  );
};
