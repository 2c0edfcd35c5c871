import type { OrderItemReservationSchema } from '@/api/orders/appointmentSchemas';
import { parseMarketplaceTime } from '@/api/orders/parseMarketplaceTime';
import { useNow } from '@/base/time/useNow';

type ShownDate = { text: string; isDropped: boolean };

/**
 * The two dates that were asked for, until the clinic has agreed. Then the other one is dropped; the clinic may also have
 * chosen a third.
 */
export const appointmentDates = (appointment: OrderItemReservationSchema, status: string | undefined): ShownDate[] => {
  const { primary_date, primary_date_confirmed, secondary_date, secondary_date_confirmed, date_confirmed } =
    appointment;
  const isKnown = Boolean(primary_date_confirmed || secondary_date_confirmed || date_confirmed);
  const isAgreed = status === 'confirmed' || (status === 'redeemed' && isKnown);
  const requested = [
    { text: primary_date, isDropped: isAgreed && !primary_date_confirmed },
    { text: secondary_date, isDropped: isAgreed && !secondary_date_confirmed },
  ];
  const isThird = requested.every(({ isDropped }) => isDropped);
  const shown = isThird ? [{ text: date_confirmed, isDropped: false }] : requested;
  return shown.flatMap(({ text, isDropped }) => (text ? { text, isDropped } : []));
};

type Span = Pick<OrderItemReservationSchema, 'start_date' | 'end_date'>;

/** Only what the clinic has agreed to and is still to come belongs into a calendar. */
export const isForCalendar = ({ start_date, end_date }: Span, status: string | undefined, now: Date) => {
  const end = parseMarketplaceTime(end_date);
  return status === 'confirmed' && parseMarketplaceTime(start_date) !== undefined && end !== undefined && end > now;
};

export const useIsForCalendar = (span: Span, status: string | undefined) =>
  isForCalendar(
    span,
    status,
    useNow(() => parseMarketplaceTime(span.end_date)),
  );
