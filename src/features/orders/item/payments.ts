import type { ComplexJourneySchema } from '@/api/orders/journeySchemas';

/** The payments of a journey that people are shown: a correction, below 0, is none. */
export const shownPayments = (journey: ComplexJourneySchema | undefined) =>
  (journey?.price_breakdown ?? []).filter(({ price }) => (price ?? 0) >= 0);

/** What was paid so far. Beside a single payment it would say the same thing twice. */
export const totalPaid = (journey: ComplexJourneySchema | undefined) =>
  shownPayments(journey).length === 1 ? undefined : journey?.total_payment?.total_paid;
