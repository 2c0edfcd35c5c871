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
  /** The payment for a step, or without one for the rest, is open: no second one is offered. */
  isPaying: (stepId?: Id) => boolean;
  payStep: (stepId: Id, price: number) => void;
  /** What is left of a journey, up to this step; the person knows how much. */
  payRemainder: (stepId: Id) => void;
};
