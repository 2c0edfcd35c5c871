import { apiClient } from '../client/apiClient';
import { requireValue } from '../client/writeOnce';
import { queryClient } from '../queryClient';
import type { CouponsSchema } from './schemas';
import { type CouponContext, fetchCoupons } from './useCoupons';

const STALE = {
  cart: ['combined_coupons', 'product', 'cart'],
  bill: ['combined_coupons', 'offline_payment'],
  wallet: ['carts_coupons', 'cart'],
};

type CouponStatus = CouponsSchema[number]['attributes']['status'];

/** `status` is the coupon's status on the screen. */
type Change = { id: number; name: string; status: CouponStatus };

const send = (place: CouponContext, { id: coupon_id, name, status: before }: Change) => {
  const status = before === 'collect' ? 'claim' : 'apply';
  const findDone = async () => {
    const { data } = await fetchCoupons(place);
    const now = requireValue(data).find(({ id }) => Number(id) === coupon_id);
    return now && now.attributes.status !== before ? { status: 'ok' } : undefined;
  };
  const lookup = { findDone, about: name, shown: before };
  if (place.kind === 'cart') {
    const { cart_id } = place;
    return apiClient.post('/api/v3/carts/:cart_id/coupons/:coupon_id/change_status', undefined, {
      params: { cart_id, coupon_id },
      queries: { status },
      ...lookup,
    });
  }
  if (place.kind === 'bill') {
    const { location_id, consumption } = place;
    return apiClient.post(
      '/api/v3/offline_payments/locations/:location_id/coupons/:coupon_id/change_status',
      undefined,
      {
        params: { location_id, coupon_id },
        queries: { consumption, status },
        ...lookup,
      },
    );
  }
  const { location_id, brand_id } = place;
  return apiClient.post('/api/v3/combined_coupons/:combined_coupon_id/change_status', undefined, {
    params: { combined_coupon_id: coupon_id },
    queries: { status, location_id, brand_id },
    ...lookup,
  });
};

/** Claims, applies or removes a coupon. Returns whether that worked. */
export const changeCoupon = async (place: CouponContext, change: Change) => {
  try {
    const { status } = await send(place, change);
    return status === 'ok';
  } finally {
    for (const name of STALE[place.kind]) queryClient.invalidateQueries({ queryKey: [name] });
  }
};

/** Adds the coupon of a promotion code to the wallet. `id` is missing if the wallet already had it. */
export const addByPromoCode = async (promocode: string) => {
  const { status, id } = await apiClient.post('/api/v3/general_coupons/by_promocode', undefined, {
    queries: { promocode },
  });
  queryClient.invalidateQueries({ queryKey: ['cart'] });
  return { isDone: status === 'ok', id };
};
