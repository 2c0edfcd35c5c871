import type { ComplexJourneySchema, ComplexJourneyStepSchema } from '@/api/orders/journeySchemas';
import type { Payment } from '@/api/orders/payments';

export type StepState = 'completed' | 'current' | 'pending';

type Status = { attributes: Pick<ComplexJourneyStepSchema['attributes'], 'status'> };

/** The first step that is not done is the current one, whatever later ones say of themselves. */
export const stepStates = (steps: Status[]): StepState[] => {
  const first = steps.findIndex(({ attributes }) => attributes.status !== 'completed');
  const current = first === -1 ? steps.length : first;
  return steps.map((_, index) => {
    if (index === current) return 'current';
    return index < current ? 'completed' : 'pending';
  });
};

/** Whoever has paid a step has gone past those before it, also while the marketplace hasn't noted the payment. */
export const markPaidSteps = (steps: ComplexJourneyStepSchema[], paid: Payment | undefined) => {
  const last = steps.findIndex(({ id }) => Number(id) === paid?.purpose.step);
  return steps.map((step, index) => {
    if (index > last) return step;
    const payment = index === last && paid ? { id: Number(step.id), slug: paid.slug } : step.attributes.payment;
    return { ...step, attributes: { ...step.attributes, status: 'completed', payment } };
  });
};

/** The payments of a journey that people are shown: a correction, below 0, is none. */
export const shownPayments = (journey: ComplexJourneySchema | undefined) =>
  (journey?.price_breakdown ?? []).filter(({ price }) => (price ?? 0) >= 0);

/** What was paid so far. Beside a single payment it would say the same thing twice. */
export const totalPaid = (journey: ComplexJourneySchema | undefined) =>
  shownPayments(journey).length === 1 ? undefined : journey?.total_payment?.total_paid;
