import { z } from 'zod';
import { BranchDataItemSchema } from '../branches/schemas';

const OfflinePaymentAttributesSchema = z.object({
  /** The amount of the bill. */
  consumption: z.number().optional(),
  coupon_discount: z.number().optional(),
  /** The price after the coupon. If it is missing or 0, the whole amount has to be paid. */
  final_price: z.number().optional(),
  slug: z.string().optional(),
});

/** A bill at a branch that is about to be paid in the app. */
export const OfflinePaymentResponse = z.object({
  data: z.object({ id: z.string(), attributes: OfflinePaymentAttributesSchema }),
});
export type OfflinePaymentResponse = z.infer<typeof OfflinePaymentResponse>;

export const OfflinePaymentNearestLocationResponse = z.object({ data: BranchDataItemSchema });

export const OfflinePaymentLocationsResponse = z.object({
  data: z.array(BranchDataItemSchema).optional(),
  meta: z.object({ next_page: z.number().optional() }).optional(),
});

/** The branches that accept a walk-in coupon. */
export const OfflineReservationItemResponse = z.object({ data: z.array(BranchDataItemSchema).optional() });

/** A visit with a walk-in coupon. */
export const OfflineAppointmentItemCreateData = z.object({
  /** The clinic may contact the customer. */
  allow_feedback: z.boolean(),
  coupon_id: z.number(),
  /** The symptoms, or the empty text. */
  details: z.string(),
  brand_id: z.number().optional(),
  /** The branch whose page led here. */
  location_id: z.number().optional(),
  /** Day and start of the slot, "2024-06-03 11:00"; the morning starts at "8:00". */
  primary_date: z.string(),
  secondary_date: z.string(),
  /** The branch to visit. */
  selected_location_id: z.number(),
});
