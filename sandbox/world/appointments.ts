import type { AppointmentStatus, ReservationStatus } from '../rules/reservationStatus';
import type { User } from './accounts';
import type { OrderItem } from './orders';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
/** Without a word from outside a clinic agrees to the first date that was asked for. */
const CLINIC_TAKES_MS = 2 * 60_000;

export type Customer = {
  first_name: string;
  last_name: string;
  birthdate: string;
  email: string;
  honorific: string;
  mobile: string;
  country_code?: string | null;
  question_answers?: Record<string, string> | null;
};

/** People sign in here with numbers that belong to nobody; clinics want one that they can call. */
const CALLABLE = '0812345678';

export const customerOf = ({ firstName, lastName, birthday, gender, countryCode }: User): Customer => ({
  first_name: firstName ?? '',
  last_name: lastName ?? '',
  birthdate: birthday ?? '',
  email: `${firstName ?? 'me'}@mail.example`.toLowerCase(),
  honorific: gender === 'male' ? 'Mr.' : 'Ms.',
  mobile: CALLABLE,
  country_code: countryCode,
});

export type Appointment = {
  status: AppointmentStatus;
  branchId: number;
  /** The two dates that the person asked for. */
  primary: Date;
  secondary: Date;
  /** The date that the clinic agreed to. */
  start: Date | null;
  requestedAt: Date;
  customer: Customer;
};

export const endOf = ({ start }: Appointment) => start && new Date(start.getTime() + HOUR);

/** Everything that was booked for an item, also for the steps of its journey. */
export const appointmentsOf = ({ appointment, steps }: OrderItem) =>
  [appointment, ...steps.map((step) => step.appointment)].filter((booked) => booked !== null);

export const confirmDueAppointments = (item: OrderItem, now: Date) => {
  for (const asked of appointmentsOf(item)) {
    if (asked.status === 'pending' && now.getTime() - asked.requestedAt.getTime() >= CLINIC_TAKES_MS) {
      Object.assign(asked, { status: 'confirmed', start: asked.primary });
    }
  }
};

export type WantedReservation = {
  status: ReservationStatus;
  /** The day the clinic agrees to; the first wish without one. */
  start?: Date;
  /** Of a package in several steps. */
  stepId?: number;
};

/** The clinic's word, also about a visit that was agreed on the phone; false when there is no such step. */
export const setReservation = (
  item: OrderItem,
  user: User,
  { status, start, stepId }: WantedReservation,
  now: Date,
) => {
  const target = stepId === undefined ? item : item.steps.find(({ id }) => id === stepId);
  if (!target) return false;
  item.ending = null;
  if (status === 'not_exists') {
    target.appointment = null;
  } else if (target === item && !item.appointment && status !== 'pending' && status !== 'confirmed') {
    item.ending = status;
  } else {
    const primary = target.appointment?.primary ?? start ?? new Date(now.getTime() + 7 * DAY);
    target.appointment = {
      branchId: item.branchId ?? item.sold.branchIds[0] ?? 0,
      secondary: new Date(primary.getTime() + DAY),
      customer: customerOf(user),
      ...target.appointment,
      primary,
      status,
      start: status === 'pending' ? null : (start ?? primary),
      requestedAt: now,
    };
  }
  return true;
};
