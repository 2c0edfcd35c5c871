import type { ComplexJourneySchema, ComplexJourneyStepSchema } from '@/api/orders/journeySchemas';
import type { Payment } from '@/api/orders/payments';

export type StepState = 'completed' | 'current' | 'pending';

type Status = { attributes: Pick<ComplexJourneyStepSchema['attributes'], 'status'> };

/** The first unfinished step is the current one, whatever the status of the later ones. */
export const stepStates = (steps: Status[]): StepState[] => {
  const first = steps.findIndex(({ attributes }) => attributes.status !== 'completed');
  const current = first === -1 ? steps.length : first;
  return steps.map((_, index) => {
    if (index === current) return 'current';
    return index < current ? 'completed' : 'pending';
  });
};

/** Marks a paid step and all before it as completed, even if the marketplace hasn't registered the payment yet. */
export const markPaidSteps = (steps: ComplexJourneyStepSchema[], paid: Payment | undefined) => {
  const last = steps.findIndex(({ id }) => Number(id) === paid?.purpose.step);
  return steps.map((step, index) => {
    if (index > last) return step;
    const payment = index === last && paid ? { id: Number(step.id), slug: paid.slug } : step.attributes.payment;
    return { ...step, attributes: { ...step.attributes, status: 'completed', payment } };
  });
};

/** The payments of a journey that are shown. Negative ones are corrections. */
export const shownPayments = (journey: ComplexJourneySchema | undefined) =>
  (journey?.price_breakdown ?? []).filter(({ price }) => (price ?? 0) >= 0);

/** The total paid so far. `undefined` for a single payment, which shows the same amount. */
export const totalPaid = (journey: ComplexJourneySchema | undefined) =>
  shownPayments(journey).length === 1 ? undefined : journey?.total_payment?.total_paid;
