import { z } from 'zod';
import { BranchDataItemSchema, BranchesAttributesSchema } from '../branches/schemas';
import { recordOf } from '../recordOf';

const text = z.string().optional();
const list = z.array(z.string()).optional();

export const OrderItemReservationContactMethodsSchema = z
  .object({
    /** The marketplace's own messenger account, for providers without a `partner_line`. */
    tavoro_line: text,
    /** A web address, a phone number or a messenger id. */
    partner_line: text,
    phones: list,
    emails: list,
  })
  .optional();
export type OrderItemReservationContactMethodsSchema = z.infer<typeof OrderItemReservationContactMethodsSchema>;

/** One line to show for each entry. */
export const OrderItemReservationOpeningHoursSchema = list;
export type OrderItemReservationOpeningHoursSchema = z.infer<typeof OrderItemReservationOpeningHoursSchema>;

/** A branch where something bought can be used. */
export const OrderItemAttributesBranchSchema = recordOf(
  BranchesAttributesSchema.extend({
    contact_methods: OrderItemReservationContactMethodsSchema,
    opening_hours: OrderItemReservationOpeningHoursSchema,
  }),
);
export type OrderItemAttributesBranchSchema = z.infer<typeof OrderItemAttributesBranchSchema>;

/** An appointment: the customer's two preferred dates, and the clinic's answer. */
export const OrderItemReservationSchema = z.object({
  address: text,
  branch_lat: z.number().optional(),
  branch_lng: z.number().optional(),
  branch_name: text,
  contact_methods: OrderItemReservationContactMethodsSchema,
  /** With `start_date`: the time that the clinic has confirmed. */
  end_date: text,
  full_name: text,
  opening_hours: OrderItemReservationOpeningHoursSchema,
  primary_date: text,
  primary_date_confirmed: z.boolean().optional(),
  secondary_date: text,
  secondary_date_confirmed: z.boolean().optional(),
  /** The clinic's own date, if it has accepted neither of the two. */
  date_confirmed: text,
  reservation_status_description: text,
  start_date: text,
  /** "not_exists", "pending", "confirmed", "expired", "cancelled" or "redeemed". */
  status: text,
});
export type OrderItemReservationSchema = z.infer<typeof OrderItemReservationSchema>;

/** The known data of a customer: from the account, the last appointment or this one. */
export const ReservationAccountInfo = z.object({
  id: z.string(),
  type: z.string(),
  attributes: z
    .object({
      /** Used by the account. Appointments have `birthdate`. */
      birthday_date: text,
      birthdate: text,
      country_code: text,
      email: text,
      first_name: text,
      gender: text,
      last_name: z.string().optional(),
      mobile: text,
      national_id: text,
      honorific: text,
      question_answers: z.array(z.object({ question: z.string(), answer: z.string() })).optional(),
    })
    .optional(),
});
export type ReservationAccountInfo = z.infer<typeof ReservationAccountInfo>;

/** An existing appointment, or the data for the form of a new one. */
export const ReservationItemResponse = z.object({
  data: recordOf(
    z.object({
      account_info: ReservationAccountInfo.optional(),
      /** Where it can be booked. For an existing appointment the first one is its branch. */
      branches: z.array(BranchDataItemSchema).optional(),
      brand_name: text,
      contact_methods: OrderItemReservationContactMethodsSchema,
      customer_info: ReservationAccountInfo.optional(),
      deposit_fee: z.number().optional(),
      end_date: text,
      expire_at: text,
      /** The last day to book, "yyyy-MM-dd HH:mm". */
      expire_date: text,
      image: text,
      /** The first day to book when today is too soon. */
      min_book_date: text,
      min_birthdate_allowed: text,
      max_birthdate_allowed: text,
      name: z.string(),
      opening_hours: OrderItemReservationOpeningHoursSchema,
      paid_at: text,
      previous_info: ReservationAccountInfo.optional(),
      price: z.number().optional(),
      primary_date: text,
      secondary_date: text,
      /** To be answered by the customer. */
      questions: list,
      reservation_status_description: text,
      start_date: text,
      status: text,
    }),
  ),
});
export type ReservationItemResponse = z.infer<typeof ReservationItemResponse>;

export const ReservationItemCreateData = z.object({
  customer_information_attributes: z.object({
    /** "yyyy-MM-dd". */
    birthdate: z.string(),
    /** The phone number's country, "th". */
    country_code: text,
    email: z.string(),
    first_name: z.string(),
    honorific: z.string(),
    last_name: z.string(),
    /** In national format, digits only. */
    mobile: z.string(),
    /** The answers by question. An unanswered question is sent as an empty string. */
    question_answers: z.record(z.string(), z.string()).optional(),
  }),
  location_id: z.number(),
  order_item_step_id: z.string().optional(),
  /** Day and start of the slot, "2024-06-03 11:00"; the morning starts at "8:00". */
  primary_date: z.string(),
  secondary_date: z.string(),
});
export type ReservationItemCreateData = z.infer<typeof ReservationItemCreateData>;

export const ReservationItemCreateResponse = z.unknown();
