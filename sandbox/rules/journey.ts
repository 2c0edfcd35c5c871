import type { AppointmentStatus } from './reservationStatus';

type Step = {
  kind: 'appointment' | 'payment';
  appointment: { status: AppointmentStatus } | null;
  payment: object | null;
};

/** A visit counts once the clinic has agreed to it, a payment once it is made. */
export const isCompleted = ({ kind, appointment, payment }: Step) =>
  kind === 'payment' ? payment !== null : appointment?.status === 'confirmed' || appointment?.status === 'redeemed';
