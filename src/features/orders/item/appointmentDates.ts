import type { OrderItemReservationSchema } from '@/api/orders/appointmentSchemas';
import { parseMarketplaceTime } from '@/api/orders/parseMarketplaceTime';
import { useNow } from '@/base/time/useNow';

type ShownDate = { text: string; isDropped: boolean };

/**
 * Both requested dates, until the clinic confirms one: then the other is struck through. If the clinic has chosen a
 * third date, only that is shown.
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

/** Whether an appointment belongs in a calendar: only if it is confirmed and not over yet. */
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
