import type { ComplexJourneyStepSchema } from '@/api/orders/journeySchemas';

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
