import { apiClient } from '../client/apiClient';
import type { CouponContext } from './useCoupons';

type Coupon = { id: number; isOffline: boolean };

const fetchBranches = async (context: CouponContext, coupon_id: number) => {
  const coupon_type = 'offline';
  if (context.kind === 'bill') {
    const { location_id } = context;
    return apiClient.get('/api/v3/offline_payments/locations/:location_id/coupons/:coupon_id/details', {
      params: { location_id, coupon_id },
    });
  }
  if (context.kind === 'wallet' && context.location_id) {
    return apiClient.get('/api/v3/branches/:branch_id/coupon_details/:coupon_id', {
      params: { branch_id: context.location_id, coupon_id },
      queries: { coupon_type },
    });
  }
  if (context.kind === 'wallet' && context.brand_id) {
    return apiClient.get('/api/v3/brands/:brand_id/coupon_details/:coupon_id', {
      params: { brand_id: context.brand_id, coupon_id },
      queries: { coupon_type },
    });
  }
  return { available_branches: [] };
};

/** The names of the packages to which a coupon is limited, or of the branches for a walk-in coupon. */
export const fetchCouponScope = async (context: CouponContext, { id: coupon_id, isOffline }: Coupon) => {
  if (isOffline) return (await fetchBranches(context, coupon_id)).available_branches ?? [];
  const { available_products } =
    context.kind === 'cart'
      ? await apiClient.get('/api/v3/carts/:cart_id/coupons/:coupon_id/details', {
          params: { cart_id: context.cart_id, coupon_id },
        })
      : await apiClient.get('/api/v3/combined_coupons/:coupon_id/details', { params: { coupon_id } });
  return available_products ?? [];
};
