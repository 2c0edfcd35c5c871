import { apiClient } from '../client/apiClient';
import { requireValue } from '../client/writeOnce';
import { queryClient } from '../queryClient';
import type { CouponsSchema } from './schemas';
import { type CouponContext, fetchCoupons } from './useCoupons';

/** Other queries that show the change, by the place where it was made. `useWallet` loads the place's own list again. */
const STALE = {
  cart: ['combined_coupons', 'product', 'cart'],
  bill: ['combined_coupons', 'offline_payment'],
  wallet: ['carts_coupons', 'cart'],
};

type CouponStatus = CouponsSchema[number]['attributes']['status'];

/** `status` is the coupon's status on the screen. */
type Change = { id: number; name: string; status: CouponStatus };

const send = (context: CouponContext, { id: coupon_id, name, status: before }: Change) => {
  const status = before === 'collect' ? 'claim' : 'apply';
  const findResult = async () => {
    const { data } = await fetchCoupons(context);
    const now = requireValue(data).find(({ id }) => Number(id) === coupon_id);
    return now && now.attributes.status !== before ? { status: 'ok' } : undefined;
  };
  const recovery = { findResult, about: name, shown: before };
  if (context.kind === 'cart') {
    const { cart_id } = context;
    return apiClient.post('/api/v3/carts/:cart_id/coupons/:coupon_id/change_status', undefined, {
      params: { cart_id, coupon_id },
      queries: { status },
      ...recovery,
    });
  }
  if (context.kind === 'bill') {
    const { location_id, consumption } = context;
    return apiClient.post(
      '/api/v3/offline_payments/locations/:location_id/coupons/:coupon_id/change_status',
      undefined,
      {
        params: { location_id, coupon_id },
        queries: { consumption, status },
        ...recovery,
      },
    );
  }
  const { location_id, brand_id } = context;
  return apiClient.post('/api/v3/combined_coupons/:combined_coupon_id/change_status', undefined, {
    params: { combined_coupon_id: coupon_id },
    queries: { status, location_id, brand_id },
    ...recovery,
  });
};

/** Claims, applies or removes a coupon. Returns whether that worked. */
export const changeCoupon = async (context: CouponContext, change: Change) => {
  try {
    const { status } = await send(context, change);
    return status === 'ok';
  } finally {
    for (const name of STALE[context.kind]) queryClient.invalidateQueries({ queryKey: [name] });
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
