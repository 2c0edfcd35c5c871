import { z } from 'zod';
import { recordOf } from '../recordOf';
import { OrderItemReservationSchema } from './appointmentSchemas';

const text = z.string().optional();
const number = z.number().optional();

/** A step of a treatment: an appointment or a payment. */
export const ComplexJourneyStepSchema = recordOf(
  z.object({
    type: z.string(),
    position: number,
    /** The first step that is not "completed" is the current one. */
    status: text,
    completed_at: text,
    label: text,
    /** HTML. */
    description: text,
    price_type: text,
    price: number,
    step_type: z.enum(['appointment', 'payment']).optional(),
    allow_same_day_booking: z.boolean().optional(),
    /** The last day to book. */
    expire_at: text,
    appointment_optional: z.boolean().optional(),
    appointment: OrderItemReservationSchema.extend({ status: z.string() }).optional(),
    /** The walk-in order that paid this step. */
    payment: z.object({ id: z.number(), slug: text }).optional(),
  }),
);
export type ComplexJourneyStepSchema = z.infer<typeof ComplexJourneyStepSchema>;

/** A treatment in steps. The doctor decides on its price and course along the way. */
export const ComplexJourneySchema = z.object({
  type: z.string(),
  /** "expired" and "cancelled" end the journey. */
  booking_status: text,
  total_paid: number,
  /** The customer has skipped to the last payment. */
  skipped_steps: z.boolean().optional(),
  steps: z.array(ComplexJourneyStepSchema).optional(),
  /** One entry per payment. Corrections (below 0) aren't shown; a missing price isn't decided yet. `slug`: the walk-in order. */
  price_breakdown: z
    .array(z.object({ step: z.number().optional(), label: text, price: number, slug: text }))
    .optional(),
  total_payment: z.object({ deposit_fee: number, offline_payments: number, total_paid: number }).optional(),
});
export type ComplexJourneySchema = z.infer<typeof ComplexJourneySchema>;

export const SkipComplexJourneyStepsResponseSchema = z.object({
  /** The step to pay next. */
  last_step_id: z.number().optional(),
});
