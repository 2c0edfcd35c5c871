import { useQuery } from '@tanstack/react-query';
import { useI18n } from '@/base/texts/useI18n';
import { apiClient } from '../client/apiClient';
import { orIfNotFound } from '../client/orIfNotFound';
import { cacheFor } from '../keepPrevious';
import { useAuthSession } from '../session/authSession';

/** Where coupons are listed: for a cart, for a bill at a branch, or in the wallet. */
export type CouponContext =
  | { kind: 'cart'; cart_id: string }
  | { kind: 'bill'; location_id: number; consumption: number; payment_id?: number }
  | { kind: 'wallet'; sort: 'online' | 'offline'; location_id?: number; brand_id?: number };

type Read = { lang?: string; promocode_id?: string; signal?: AbortSignal };

const ask = async (context: CouponContext, { lang, promocode_id, signal }: Read) => {
  if (context.kind === 'cart') {
    const { cart_id } = context;
    if (!cart_id) return { data: [] };
    return apiClient.get('/api/v3/carts/:cart_id/coupons', {
      params: { cart_id },
      queries: { lang, promocode_id },
      signal,
    });
  }
  if (context.kind === 'bill') {
    const { location_id, consumption } = context;
    return apiClient.get('/api/v3/offline_payments/locations/:location_id/coupons', {
      params: { location_id },
      queries: { consumption, lang },
      signal,
    });
  }
  const { sort, location_id: branch_id, brand_id } = context;
  return apiClient.get('/api/v3/combined_coupons', {
    queries: { sort, branch_id, brand_id, lang, promocode_id },
    signal,
  });
};

export const fetchCoupons = (context: CouponContext, read: Read = {}) => orIfNotFound(ask(context, read), { data: [] });

const NAMES = { cart: 'carts_coupons', bill: 'offline_coupons', wallet: 'combined_coupons' };

/** A member's coupons, loaded again at each opening. `promocode_id` includes the one that a code has just added. */
export const useCoupons = (context: CouponContext, promocode_id: string | undefined) => {
  const { lang } = useI18n();
  const { data: session } = useAuthSession();
  return useQuery({
    queryKey: [NAMES[context.kind], context, lang, promocode_id],
    queryFn: ({ signal }) => fetchCoupons(context, { lang, promocode_id, signal }),
    enabled: Boolean(session?.isAuthorized),
    ...cacheFor(0),
  });
};
