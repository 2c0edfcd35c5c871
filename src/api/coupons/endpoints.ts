import { z } from 'zod';
import { ApiErrorBody } from '../ApiErrorBody';
import type { EndpointDeclarations } from '../paths';
import {
  CouponOfflineDetailsResponse,
  CouponOnlineDetailsResponse,
  CouponStatusResponse,
  CouponsResponse,
  SearchCouponResponse,
} from './schemas';

const coupon_id = z.number();
/** A cart's slug. */
const cart_id = z.string();
/** A branch. */
const location_id = z.number();
/** The amount of the bill. */
const consumption = z.number();
/** The coupon that a promotion code has just added. */
const promocode_id = z.string().optional();
const lang = z.string().optional();
/** "claim" puts a coupon into the wallet; "apply" uses it, or takes it back where it is used. */
const status = z.string();
/** Always "offline". */
const coupon_type = z.string();

export const couponEndpoints = {
  getCombinedCoupons: {
    description: "The user's whole wallet, and the coupons that a brand or branch offers.",
    queries: {
      branch_id: z.number().optional(),
      brand_id: z.number().optional(),
      sort: z.enum(['online', 'offline']).optional(),
      promocode_id,
      lang,
    },
    response: CouponsResponse,
    errors: ApiErrorBody,
  },
  getCartsCoupons: {
    params: { cart_id },
    queries: { promocode_id, lang },
    response: CouponsResponse,
    errors: ApiErrorBody,
  },
  getOfflineCoupons: {
    description: 'The coupons for a bill paid at a branch.',
    params: { location_id },
    queries: { consumption, lang },
    response: CouponsResponse,
    errors: ApiErrorBody,
  },
  getCouponOnlineDetails: {
    params: { cart_id, coupon_id },
    response: CouponOnlineDetailsResponse,
    errors: ApiErrorBody,
  },
  getCombinedCouponDetails: { params: { coupon_id }, response: CouponOnlineDetailsResponse, errors: ApiErrorBody },
  getCouponOfflineDetails: {
    params: { location_id, coupon_id },
    response: CouponOfflineDetailsResponse,
    errors: ApiErrorBody,
  },
  getBrandCouponOfflineDetails: {
    params: { brand_id: z.number(), coupon_id },
    queries: { coupon_type },
    response: CouponOfflineDetailsResponse,
    errors: ApiErrorBody,
  },
  getBranchCouponOfflineDetails: {
    params: { branch_id: z.number(), coupon_id },
    queries: { coupon_type },
    response: CouponOfflineDetailsResponse,
    errors: ApiErrorBody,
  },
  changeCombinedCouponStatus: {
    description: 'The only action is "claim". Branch and brand say where the coupon was found.',
    params: { combined_coupon_id: coupon_id },
    queries: { status, location_id: location_id.optional(), brand_id: z.number().optional() },
    response: CouponStatusResponse,
    errors: ApiErrorBody,
  },
  changeCartsCouponStatus: {
    params: { cart_id, coupon_id },
    queries: { status },
    response: CouponStatusResponse,
    errors: ApiErrorBody,
  },
  searchCoupon: {
    description: 'Adds the coupon of a promotion code to the wallet.',
    queries: { promocode: z.string() },
    response: SearchCouponResponse,
    errors: ApiErrorBody,
  },
  changeOfflinePaymentCouponStatus: {
    params: { location_id, coupon_id },
    queries: { consumption, status },
    response: CouponStatusResponse,
    errors: ApiErrorBody,
  },
} satisfies EndpointDeclarations;
