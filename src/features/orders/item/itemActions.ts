import type { OrderItemReservationSchema } from '@/api/orders/appointmentSchemas';
import type { ComplexJourneyStepSchema } from '@/api/orders/journeySchemas';

type Id = number | string;

/** The actions on a purchased item. Its page implements them, its cards offer them. */
export type ItemActions = {
  /** Books an appointment for the whole item, or for one step of its journey. */
  reserve: (step?: ComplexJourneyStepSchema) => void;
  viewReservation: (stepId?: Id) => void;
  /** Contacts the clinic if it has contact details, else the shop's agents. */
  contact: (status: string | undefined, appointment?: OrderItemReservationSchema) => void;
};
