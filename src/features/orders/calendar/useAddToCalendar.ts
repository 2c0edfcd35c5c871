import { useState } from 'react';
import type { OrderItemReservationSchema } from '@/api/orders/appointmentSchemas';
import { parseMarketplaceTime } from '@/api/orders/parseMarketplaceTime';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { ensureCalendarPermission } from '@/device/permissions/ensureCalendarPermission';
import { useToast } from '@/elements/toast/useToast';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { addCalendarEvent } from '@/platform/calendar/addCalendarEvent';
import { reportError } from '@/platform/errorReports/reportError';
import { fastRecord } from '@/platform/storage/fastRecord';

type Input = {
  /** What the appointment is for. */
  name: string;
  appointment: Pick<OrderItemReservationSchema, 'branch_name' | 'address' | 'start_date' | 'end_date'>;
  /** Remembers under this key that the appointment was added. Read only once: also use it as the component's `key`. */
  storageKey?: string;
};

/** Adds an appointment to the phone's calendar. Every press adds it again. */
export const useAddToCalendar = ({ name, appointment, storageKey }: Input) => {
  const { i18n } = useI18n();
  const toast = useToast();
  const visit = useVisit();
  const { run, isBusy } = useOneAtATime();
  const { branch_name, address, start_date: startDate, end_date } = appointment;
  const marker = storageKey ? fastRecord(storageKey, 0) : undefined;
  // Clinics move appointments: after that the calendar has the old time, and the appointment counts as not added.
  const markedStart = storageKey ? fastRecord(`${storageKey}_start`, '') : undefined;
  const [added, setAdded] = useState(() => (marker?.read() === 1 ? markedStart?.read() : undefined));
  const isAdded = added !== undefined && added === startDate;

  const showToast = (text: TextKey) => visit.runWhenInFront(() => toast.show(i18n.t(text) as string));

  const add = async () => {
    toast.hideAll();
    const [start, end] = [parseMarketplaceTime(startDate), parseMarketplaceTime(end_date)];
    if (!startDate || !start || !end) return;
    if (!(await ensureCalendarPermission())) return showToast('texts.blocked_permissions_calendar_message');
    const title = [name, branch_name, address].filter(Boolean).join(', ');
    const event = { title: `${i18n.t('texts.appointment')}: ${title}`, start, end, location: address || undefined };
    const outcome = await addCalendarEvent(event).catch(reportError);
    if (!outcome) return showToast('texts.failed_add_to_calendar_reservation_message');
    // The calendar's own form doesn't say whether the user saved the event.
    if (outcome === 'offered') return;
    marker?.write(1);
    markedStart?.write(startDate);
    setAdded(startDate);
    showToast('texts.success_add_to_calendar_reservation_message');
  };

  return { onPress: () => run(add), isLoading: isBusy, isAdded };
};
