import { z } from 'zod';
import { ApiErrorBody } from '../ApiErrorBody';
import { filePart } from '../filePart';
import { OrderResponse } from '../orders/schemas';
import type { EndpointDeclarations } from '../paths';
import {
  OfflineAppointmentItemCreateData,
  OfflinePaymentLocationsResponse,
  OfflinePaymentNearestLocationResponse,
  OfflinePaymentResponse,
  OfflineReservationItemResponse,
} from './schemas';

const id = z.number();
/** A branch. */
const location_id = z.number();
const brand_id = z.number().optional();
const order_item_id = z.number().optional();
/** The amount of the bill. */
const consumption = z.number();
/** "latitude,longitude". */
const user_location = z.string().optional();

export const walkInEndpoints = {
  getOfflinePaymentNearestLocation: {
    description: 'The branch `location_id`, or the nearest one if it is missing.',
    queries: { user_location, order_item_id, location_id: location_id.optional(), brand_id },
    response: OfflinePaymentNearestLocationResponse,
    errors: ApiErrorBody,
  },
  getOfflinePaymentLocations: {
    queries: { page: z.number().optional(), user_location, q: z.string().optional(), brand_id, order_item_id },
    response: OfflinePaymentLocationsResponse,
    errors: ApiErrorBody,
  },
  createOfflinePayment: {
    queries: {
      consumption,
      location_id,
      associated_order_item_id: z.number().optional(),
      /** "android". */
      platform: z.string(),
      order_item_step_id: z.number().optional(),
    },
    response: OfflinePaymentResponse,
    errors: ApiErrorBody,
  },
  updateOfflinePayment: {
    description:
      'Amount and branch are query parameters. `receipt` is a picture, the only file that the marketplace accepts.',
    params: { id },
    queries: { consumption: consumption.optional(), location_id: location_id.optional() },
    body: z.object({ receipt: filePart.optional() }).optional(),
    response: OfflinePaymentResponse,
    errors: ApiErrorBody,
  },
  getOfflinePayment: { params: { id }, response: OfflinePaymentResponse, errors: ApiErrorBody },
  createOfflinePaymentOrder: { params: { id }, response: OrderResponse, errors: ApiErrorBody },
  getOfflineReservationBranches: {
    queries: { coupon_id: z.number().optional(), user_location },
    response: OfflineReservationItemResponse,
    errors: ApiErrorBody,
  },
  getOfflineReservationValidateCoupon: {
    description: 'Any successful response means that the coupon can be used there.',
    queries: { coupon_id: z.number().optional(), location_id: location_id.optional() },
    response: z.unknown(),
    errors: ApiErrorBody,
  },
  createOfflineAppointmentItem: {
    description: "The user claimed a coupon and doesn't want an appointment yet.",
    queries: { location_id: location_id.optional(), brand_id, coupon_id: z.number() },
    response: z.unknown(),
    errors: ApiErrorBody,
  },
  createOfflineAppointmentItemCreate: {
    body: OfflineAppointmentItemCreateData,
    response: z.unknown(),
    errors: ApiErrorBody,
  },
} satisfies EndpointDeclarations;
