import { FormProvider, useForm } from 'react-hook-form';
import { useI18n } from '@/base/texts/useI18n';
import { BookingStep } from '@/catalogue/booking/BookingStep';
import { ReservationSelectedBranch } from '@/catalogue/booking/ReservationSelectedBranch';
import { ButtonInput } from '@/elements/inputs/ButtonInput';
import { Text } from '@/elements/Text';
import { useIsForCalendar } from '../item/appointmentDates';
import { AppointmentPage } from './AppointmentPage';
import { type AppointmentRecord, sentValues } from './appointmentValues';
import { ContactStrip } from './ContactStrip';
import { formatAppointmentDates } from './formatAppointmentDates';
import { PersonStep } from './PersonStep';
import { QuestionsStep } from './QuestionsStep';
import { SaveToCalendarButton } from './SaveToCalendarButton';

/** The status of the appointment. The marketplace sends a text for all statuses but "pending" and "confirmed". */
const StatusText = ({ record: { status, reservation_status_description: text } }: { record: AppointmentRecord }) => {
  const { i18n } = useI18n();
  if (status === 'pending')
    return <Text text={i18n.t('texts.admins_confirming_appointment_info')} variant="tertiary" />;
  if (status === 'confirmed') return <Text text={i18n.t('texts.admins_confirmed_appointment_info')} variant="brand" />;
  return text && <Text text={text} variant="secondary" />;
};

type Props = { record: AppointmentRecord; itemId: string; onRefresh: () => unknown };

/** The requested appointment and its status, read-only. */
export const SentAppointment = ({ record, itemId, onRefresh }: Props) => {
  const { i18n } = useI18n();
  const { status, branches, customer_info } = record;
  const isForCalendar = useIsForCalendar(record, status);
  const form = useForm({ values: sentValues(record) });
  const branch = branches?.[0]?.attributes;
  const questions = customer_info?.attributes?.question_answers?.map(({ question }) => question) ?? [];
  return (
    <FormProvider {...form}>
      <AppointmentPage record={record} onRefresh={onRefresh} isLast>
        <ContactStrip itemId={itemId} record={record} />
        <BookingStep number={1} title={i18n.t('inputs.branch')}>
          <ReservationSelectedBranch branch={branch ?? { name: i18n.t('texts.not_available') }} />
        </BookingStep>
        <BookingStep number={2} title={i18n.t('inputs.time')}>
          <StatusText record={record} />
          <ButtonInput
            readable
            label={i18n.t('inputs.date')}
            placeholder={i18n.t('inputs.date')}
            value={formatAppointmentDates(record, i18n)}
            textSize="base"
          />
          {isForCalendar && <SaveToCalendarButton record={record} />}
        </BookingStep>
        <PersonStep readable record={record} title={i18n.t('inputs.user_information')} />
        <QuestionsStep readable questions={questions} />
      </AppointmentPage>
    </FormProvider>
  );
};
