import type { OrderItemReservationSchema } from '@/api/orders/appointmentSchemas';
import type { ComplexJourneyStepSchema } from '@/api/orders/journeySchemas';

type Id = number | string;

/** What can be done with something bought. The page does it; its cards offer it. */
export type ItemActions = {
  /** The whole item, or one visit of its journey. */
  reserve: (step?: ComplexJourneyStepSchema) => void;
  viewReservation: (stepId?: Id) => void;
  /** The clinic where it says how to reach it, else the shop's agents. */
  contact: (status: string | undefined, appointment?: OrderItemReservationSchema) => void;
};
