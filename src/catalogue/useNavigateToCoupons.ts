import { useAuthSession } from '@/api/session/authSession';
import { openRoute } from '@/base/routes/navigation';
import { haptics } from '@/elements/haptics';

type Wallet = {
  cart_id?: string;
  package_id?: number;
  location_id?: number;
  consumption?: number;
  payment_id?: number;
  /** The wallet's tab. `brand_id` and `location_id` limit it to coupons that can be used there. */
  sort?: 'online' | 'offline';
  brand_id?: number;
};

const openWallet = ({ cart_id, package_id, location_id, consumption, payment_id, sort, brand_id }: Wallet) => {
  if (cart_id) openRoute('coupons_modal', { cart_id, id: package_id });
  else if (location_id && consumption) openRoute('coupons_modal', { location_id, consumption, payment_id });
  else openRoute('combined_coupons_modal', sort ? { sort, brand_id, location_id } : {});
};

/**
 * Opens the coupons of a cart or a bill, or else the whole wallet. Guests are asked to sign in first. `onPress` adds a
 * haptic tap; buttons that have one already take `openCoupons`.
 */
export const useNavigateToCoupons = (wallet: Wallet = {}) => {
  const { data: session, isLoading } = useAuthSession();
  const openCoupons = () => {
    if (isLoading) return;
    if (session?.id) openWallet(wallet);
    else openRoute('sign_in_modal', { tab: 'sign_in' });
  };
  const onPress = () => {
    if (session?.id) haptics.softTap();
    openCoupons();
  };
  return { onPress, openCoupons };
};
