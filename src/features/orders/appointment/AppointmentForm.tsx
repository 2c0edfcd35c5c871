import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { apiClient } from '@/api/client/apiClient';
import { parseClinicTime, toClinicTime } from '@/api/orders/parseMarketplaceTime';
import { useI18n } from '@/base/texts/useI18n';
import { toIsoDay } from '@/base/time/days';
import { nextHour, useNow } from '@/base/time/useNow';
import { BookingBar } from '@/catalogue/booking/BookingBar';
import { BookingBranchStep } from '@/catalogue/booking/BookingBranchStep';
import { BookingCard } from '@/catalogue/booking/BookingStep';
import { DatesStep } from '@/catalogue/booking/DatesStep';
import { firstAdvanceBooking, firstSameDayBooking } from '@/catalogue/booking/preferredDates';
import { useBooking } from '@/catalogue/booking/useBooking';
import { FormServerError } from '@/elements/inputs/FormServerError';
import { rulesResolver } from '@/elements/inputs/rulesResolver';
import { AppointmentPage } from './AppointmentPage';
import { findAppointment } from './appointmentQueries';
import { appointmentRules } from './appointmentRules';
import { type AppointmentRecord, emptyValues, prefilledValues, questionsOf, requestOf } from './appointmentValues';
import { PersonStep } from './PersonStep';
import { PrefillBox } from './PrefillBox';
import { QuestionsStep } from './QuestionsStep';

/** How long to look for the appointment after a lost answer: the marketplace doesn't return a new one at once. */
const RECOVERY_TIMEOUT_MS = 15_000;

type Props = {
  /** Refetched regularly: that updates lists and limits, but not the typed values. */
  record: AppointmentRecord;
  itemId: string;
  /** The journey step that the appointment is for. */
  stepId?: string;
  branchId: number | undefined;
  allowsToday: boolean;
  onChooseBranch: (id: number) => void;
  onRefresh: () => unknown;
  onSent: () => void;
  /** The form was sent. It stays visible until the appointment has loaded. */
  isSent: boolean;
};

/** Requests an appointment: branch, preferred dates, personal data, and the provider's own questions. */
export const AppointmentForm = ({
  record,
  itemId,
  stepId,
  branchId,
  allowsToday,
  onChooseBranch,
  onRefresh,
  onSent,
  isSent,
}: Props) => {
  const { i18n } = useI18n();
  const [questions] = useState(() => questionsOf(record));
  const now = toClinicTime(useNow(nextHour));
  const [isPrefilled, setPrefilled] = useState(false);
  const form = useForm({
    defaultValues: emptyValues(record),
    resolver: rulesResolver(appointmentRules(i18n, questions)),
  });
  const { isSubmitting, errors } = form.formState;
  const isBusy = isSubmitting || isSent;
  const lastDay = parseClinicTime(record.expire_date);

  const prefill = () => {
    form.reset({ ...form.getValues(), ...prefilledValues(record, questions, new Date()) });
    setPrefilled(true);
  };

  const { page, submit } = useBooking(form, async (values) => {
    const request = branchId && requestOf(values, { branchId, stepId, questions });
    if (!request) return;
    await apiClient.post('/api/v3/order_items/:id/appointment', request, {
      params: { id: itemId },
      about: i18n.t('texts.reservation'),
      findResult: () => findAppointment(itemId, request),
      usualTime: RECOVERY_TIMEOUT_MS,
    });
    onSent();
  });

  return (
    <FormProvider {...form}>
      <AppointmentPage ref={page} record={record} onRefresh={onRefresh}>
        <BookingBranchStep
          branches={record.branches ?? []}
          chosenId={branchId}
          onChoose={onChooseBranch}
          disabled={isBusy}
        />
        <DatesStep
          isWaiting={!branchId}
          minDate={allowsToday ? firstSameDayBooking(now) : firstAdvanceBooking(record.min_book_date, now)}
          maxDate={lastDay && toIsoDay(lastDay)}
          defaultSlot="morning"
        />
        <PersonStep record={record} title={i18n.t('inputs.enter_basic_information')} isWaiting={!branchId}>
          {!isPrefilled && (
            <PrefillBox isFromLast={Boolean(record.previous_info)} disabled={isBusy} onPress={prefill} />
          )}
        </PersonStep>
        {branchId && <QuestionsStep questions={questions} />}
        {errors.root?.server && (
          <BookingCard>
            <FormServerError />
          </BookingCard>
        )}
      </AppointmentPage>
      <BookingBar hasBranch={branchId !== undefined} isSent={isSent} onPress={submit} />
    </FormProvider>
  );
};
