import type { ComplexJourneySchema } from '@/api/orders/journeySchemas';

/** A journey's last payment step, while it is unpaid. A user who skips the steps pays for all of them with it. */
export const remainderOf = ({ steps = [] }: ComplexJourneySchema) => {
  const last = steps.findLast(({ attributes }) => attributes.step_type === 'payment');
  return last?.attributes.status === 'completed' ? undefined : last;
};
