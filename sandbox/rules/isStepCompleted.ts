import type { AppointmentStatus } from './reservationStatus';

type Step = {
  kind: 'appointment' | 'payment';
  appointment: { status: AppointmentStatus } | null;
  payment: object | null;
};

/** An appointment is completed once the clinic has confirmed it, a payment once it was made. */
export const isStepCompleted = ({ kind, appointment, payment }: Step) =>
  kind === 'payment' ? payment !== null : appointment?.status === 'confirmed' || appointment?.status === 'redeemed';
