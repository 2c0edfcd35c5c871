import { z } from 'zod';
import { recordOf } from '../recordOf';
import { OrderItemAttributesBranchSchema, OrderItemReservationSchema } from './appointmentSchemas';
import { ComplexJourneySchema } from './journeySchemas';

const text = z.string().optional();
const number = z.number().optional();

/** The branch of a bill that was paid there. */
const OrderLocationSchema = z.object({
  id: z.string(),
  attributes: z.object({ name: z.string(), location_photo: text, brand_name: text }).optional(),
});

/** The fields that an order item has both in lists and on its own page. */
const orderItem = {
  branches: z.array(OrderItemAttributesBranchSchema).optional(),
  brand_name: text,
  category: text,
  days_left: number,
  /** Paid in place of the price; 0 was a free deposit. */
  deposit_fee: number,
  expire_at: text,
  image: z.string().optional(),
  package_id: z.number().optional(),
  price: z.number().optional(),
  /** "not_exists", "pending", "confirmed", "expired", "cancelled" or "redeemed". */
  reservation_status: text,
  reservation_status_description: text,
  /** Identifies the item in paths. Users see it as the order id. */
  slug: z.string(),
  /** Joined by ",". */
  selected_package_addons: text,
  /** The item is a treatment in steps. */
  complex_package: z.boolean().optional(),
};

/** An item as orders list it. */
export const OrderItemSummarySchema = recordOf(
  z.object({
    ...orderItem,
    full_url: text,
    name: z.string().optional(),
    original_price: number,
    reservation_id: number,
    /** The payment's status: "done", "pending" or not begun. */
    status: z.string().optional(),
    status_description: z.string().optional(),
  }),
);
export type OrderItemSummarySchema = z.infer<typeof OrderItemSummarySchema>;

const order = {
  amount: z.number().optional(),
  /** The clinic's local time, as "2026.01.31 18:05". */
  created_at: z.string().optional(),
  location: OrderLocationSchema.optional(),
  /** The payment gateway's page. */
  payment_link: z.url().optional(),
  /** "regular" or "qr_code". */
  payment_mode: z.string(),
  /** "two_c_two_p" or "beam"; others have no page to show. */
  payment_system: text,
  /** Identifies the order in paths. */
  slug: z.string(),
  /** "initiated" while the payment is open, "complete" or "success" once paid; anything else has failed. */
  status: z.string(),
};

export const OrderResponse = z.object({
  data: recordOf(
    z.object({
      ...order,
      cart_slug: text,
      /** The walk-in payment that it came from. */
      offline_payment_id: number,
      order_items: z.array(OrderItemSummarySchema).optional(),
      promo_code_applied: text,
      promo_code_discount_value: number,
    }),
  ),
});
export type OrderResponse = z.infer<typeof OrderResponse>;

/** An order as the list has it. */
export const OrderSummarySchema = recordOf(
  z.object({
    ...order,
    /** A bill paid at a branch: there are no items, but a `location`. */
    offline_payment: z.boolean().optional(),
    order_items: z.array(OrderItemSummarySchema).optional(),
    short_url: z.string(),
  }),
);
export type OrderSummarySchema = z.infer<typeof OrderSummarySchema>;

export const OrdersResponse = z.object({
  data: z.array(OrderSummarySchema).optional(),
  meta: z.object({ next_page: z.number().optional(), name: z.string().optional() }).optional(),
});

export const OrderItemResponse = z.object({
  data: recordOf(
    z.object({
      ...orderItem,
      details: z.array(z.object({ title: z.string(), description: z.string().optional() })).optional(),
      /** The codes to show at the branch. */
      fac_codes: text,
      freebie: z.object({ name: z.string(), description: z.string().optional(), icon: z.url() }).optional(),
      name: z.string(),
      order_slug: z.string(),
      paid_at: text,
      reservation: OrderItemReservationSchema.optional(),
      status: z.string(),
      status_description: z.string(),
      tax_invoice_url: text,
      complex_journey: ComplexJourneySchema.optional(),
      /** Where a step of the journey is paid. */
      brand_id: number,
      branch_id: number,
      /** The rest is to be paid at the branch. */
      c2qx_payment_info: z.object({ should_pay: z.boolean(), brand_id: number, branch_id: number }).optional(),
    }),
  ),
});
export type OrderItemResponse = z.infer<typeof OrderItemResponse>;

/** A bill that was paid at a branch. */
export const OfflineOrderItemResponse = z.object({
  data: z.object({
    id: z.string(),
    attributes: z.object({
      coupon_code: text,
      coupon_discount: number,
      location: z
        .object({
          id: z.string(),
          attributes: z.object({
            address: text,
            brand_name: text,
            lat: number,
            lng: number,
            location_photo: text,
            name: z.string(),
          }),
        })
        .optional(),
      /** Users see it as the order id. */
      order_short_url: z.string(),
      /** Before the coupon. */
      original_price: number,
      paid_at: z.string().optional(),
      price: z.number().optional(),
    }),
  }),
});
export type OfflineOrderItemResponse = z.infer<typeof OfflineOrderItemResponse>;

export const FreebieImagesResponseSchema = z.object({ images: z.array(z.object({ image: z.url() })).optional() });
