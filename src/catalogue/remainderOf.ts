import type { ComplexJourneySchema } from '@/api/orders/journeySchemas';

/** The last payment of a treatment, until it is made. Whoever skips the steps pays them all with it. */
export const remainderOf = ({ steps = [] }: ComplexJourneySchema) => {
  const last = steps.findLast(({ attributes }) => attributes.step_type === 'payment');
  return last?.attributes.status === 'completed' ? undefined : last;
};
