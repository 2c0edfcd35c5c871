import { z } from 'zod';
import { ApiErrorBody } from '../ApiErrorBody';
import type { EndpointDeclarations } from '../paths';
import {
  ReservationItemCreateData,
  ReservationItemCreateResponse,
  ReservationItemResponse,
} from './appointmentSchemas';
import { SkipComplexJourneyStepsResponseSchema } from './journeySchemas';
import {
  FreebieImagesResponseSchema,
  OfflineOrderItemResponse,
  OrderItemResponse,
  OrderResponse,
  OrdersResponse,
} from './schemas';

/** The slug of an order or of one of its items. */
const id = z.string();
/** "latitude,longitude". */
const user_location = z.string().optional();

export const orderEndpoints = {
  getOrders: {
    description: 'Newest first, except that the order `order_url`, which was just paid, comes before all others.',
    queries: {
      page: z.number().optional(),
      order_url: z.string().optional(),
      sort: z.string().optional(),
      user_location,
    },
    response: OrdersResponse,
    errors: ApiErrorBody,
  },
  getOrder: { params: { id }, response: OrderResponse, errors: ApiErrorBody },
  createOrder: {
    description: 'Orders the selected lines of a cart, to be paid by "regular" or "qr_code".',
    queries: { cart_url: z.string(), payment_mode: z.string().optional() },
    response: OrderResponse,
    errors: ApiErrorBody,
  },
  getOrderItem: { params: { id }, response: OrderItemResponse, errors: ApiErrorBody },
  getOfflineOrderItem: { params: { id }, response: OfflineOrderItemResponse, errors: ApiErrorBody },
  getFreebieImages: { params: { url: id }, response: FreebieImagesResponseSchema, errors: ApiErrorBody },
  getReservationItemNew: {
    description: 'The data for requesting an appointment.',
    params: { id },
    queries: { user_location },
    response: ReservationItemResponse,
    errors: ApiErrorBody,
  },
  getReservationItem: {
    params: { id },
    queries: { user_location, order_item_step_id: z.number().optional() },
    response: ReservationItemResponse,
    errors: ApiErrorBody,
  },
  reservationItemCreate: {
    params: { id },
    body: ReservationItemCreateData,
    response: ReservationItemCreateResponse,
    errors: ApiErrorBody,
  },
  createReservationFeedback: {
    description: "Reports that a provider can't be reached.",
    params: { id },
    response: z.unknown(),
    errors: ApiErrorBody,
  },
  skipComplexJourneySteps: {
    params: { order_item_url: id },
    response: SkipComplexJourneyStepsResponseSchema,
    errors: ApiErrorBody,
  },
} satisfies EndpointDeclarations;
