export type AppointmentStatus = 'pending' | 'confirmed' | 'expired' | 'cancelled' | 'redeemed';
export type ReservationStatus = AppointmentStatus | 'not_exists';

export type Ending = Exclude<AppointmentStatus, 'pending' | 'confirmed'>;

type Bought = {
  /** Set when it ended without an appointment in the app. */
  ending: Ending | null;
  appointment: { status: AppointmentStatus } | null;
  expiresAt: Date;
};

/** The status of a purchase between its payment and the visit. */
export const reservationStatus = ({ ending, appointment, expiresAt }: Bought, now: Date): ReservationStatus =>
  ending ?? appointment?.status ?? (expiresAt <= now ? 'expired' : 'not_exists');
