import type { ComplexJourneySchema, ComplexJourneyStepSchema } from '@/api/orders/journeySchemas';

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

/** Whoever has skipped the steps and turned back at the till still has to pay the last one. */
export const skippedTo = ({ skipped_steps, steps = [] }: ComplexJourneySchema) => {
  const last = steps.findLast(({ attributes }) => attributes.step_type === 'payment');
  return skipped_steps && last?.attributes.status !== 'completed' ? last?.id : undefined;
};

/** The payments of a journey that people are shown: a correction, below 0, is none. */
export const shownPayments = (journey: ComplexJourneySchema | undefined) =>
  (journey?.price_breakdown ?? []).filter(({ price }) => (price ?? 0) >= 0);

/** What was paid so far. Beside a single payment it would say the same thing twice. */
export const totalPaid = (journey: ComplexJourneySchema | undefined) =>
  shownPayments(journey).length === 1 ? undefined : journey?.total_payment?.total_paid;
